import { aiTypes } from '../src/features/plans/detection/aiTypes';
import { defs, down, svg } from './paint';

/** What the AI tells apart, white on a square of 48 units. */
const shapes = {
  person:
    '<circle cx="24" cy="18" r="7.5"/><path d="M24 27.5c8 0 13 4.5 13.5 11.5 0 1.5-1 2.5-2.5 2.5H13c-1.5 0-2.5-1-2.5-2.5.5-7 5.5-11.5 13.5-11.5z"/>',
  pet: '<path d="M12.5 10.5c.5-1.5 2-1.8 3-.8l5 4.6c2.3-.5 4.7-.5 7 0l5-4.6c1-1 2.5-.7 3 .8l1.7 9.5c.5 1.5.8 3.2.8 5 0 8.5-6.3 14.5-14 14.5s-14-6-14-14.5c0-1.8.3-3.5.8-5z"/><path d="M18.5 25v1M29.5 25v1M21.5 31.5c1.5 1.5 3.5 1.5 5 0" fill="none" stroke="INK" stroke-width="2.6" stroke-linecap="round"/>',
  vehicle:
    '<path d="M14.5 13.5c.6-1.8 2-2.8 4-2.8h11c2 0 3.4 1 4 2.8l2.3 6.8c2.2.8 3.7 2.7 3.7 5.2v9c0 1-.8 1.8-1.8 1.8h-2.4a1.8 1.8 0 0 1-1.8-1.8V33h-19v1.5a1.8 1.8 0 0 1-1.8 1.8h-2.4a1.8 1.8 0 0 1-1.8-1.8v-9c0-2.5 1.5-4.4 3.7-5.2z"/><path d="M16 20l1.7-5c.2-.6.6-.9 1.2-.9h10.2c.6 0 1 .3 1.2.9l1.7 5z" fill="INK" opacity=".55"/><path d="M14.5 26.5h2M31.5 26.5h2" stroke="INK" stroke-width="3" stroke-linecap="round"/>',
  package:
    '<path d="M22.8 9.3a2.5 2.5 0 0 1 2.4 0l11 6a2.5 2.5 0 0 1 1.3 2.2v13a2.5 2.5 0 0 1-1.3 2.2l-11 6a2.5 2.5 0 0 1-2.4 0l-11-6a2.5 2.5 0 0 1-1.3-2.2v-13a2.5 2.5 0 0 1 1.3-2.2z"/><path d="M11.5 17L24 23.8 36.5 17M24 24v14M17.5 12.8L30 19.7v5" fill="none" stroke="INK" stroke-width="1.8" stroke-linejoin="round" stroke-linecap="round" opacity=".7"/>',
};

const tile = (shape: string, color: string) =>
  svg(
    48,
    48,
    `${defs(down('v', [0, '#fff', 0.28], [1, '#fff', 0]))}<rect width="48" height="48" rx="13" fill="${color}"/><rect width="48" height="48" rx="13" fill="url(#v)"/>
  <g fill="#fff">${shape.replaceAll('INK', color)}</g>`,
  );

/** The tile on which people switch a kind of detection on and off. */
export const detection = (kind: keyof typeof shapes, on: boolean) =>
  tile(shapes[kind], on ? colorOf(kind) : '#c9ccd4');

const colorOf = (kind: string) => aiTypes.find(({ name, alias }) => kind === name || kind === alias)!.color;
