import { cameraDefinitions, cameraParts } from './devices';
import { bodies, defs, light as p, slope, standing, svg } from './paint';
import { padlock, router, warmth } from './scenes';

/** Stands in for what the camera saw; a text goes over the lower third. */
const state = (definitions: string, object: string) =>
  svg(
    160,
    90,
    `${defs(`${definitions}${warmth(p)}${slope('y', [0, '#eff2f7'], [1, '#d6dce8'])}`)}<path d="M0 0h160v90H0z" fill="url(#y)"/><g transform="translate(50 2) scale(.44)">${object}</g>`,
  );

const green = '#13c69a';
const red = '#ff4f4f';

/** A verdict beside an object. */
const badge = (color: string, mark: string) =>
  `<circle cx="100" cy="88" r="21" fill="#fff"/><circle cx="100" cy="88" r="17" fill="${color}"/><path d="${mark}" fill="none" stroke="#fff" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round"/>`;
const tick = 'M92 88.5l5.5 5.5 11-12';
const bang = 'M100 79v10M100 97v.1';
const pause = 'M96 82v12M104.5 82v12';

const camera = `<g transform="translate(8)">${cameraParts(p)}</g>`;

const cloud = `${standing(p, 68, 104, 50)}<path d="M38 98a25 25 0 0 1-4-49.7A34 34 0 0 1 99 55a22 22 0 0 1 1 43z" fill="url(#h)"/>
  <path d="M44 50c3-11 11-18 22-19-7 5-11 12-12 21-4-1-7-1.5-10-2z" fill="#fff" opacity=".8"/>`;

const memoryCard = `${standing(p, 68, 104, 40)}<path d="M43 16h34c3 0 5 1 7 3l14 14c2 2 3 4 3 7v53c0 6-4 10-10 10H43c-6 0-10-4-10-10V26c0-6 4-10 10-10z" fill="url(#s)"/><path d="M40 16h34c3 0 5 1 7 3l14 14c2 2 3 4 3 7v53c0 6-4 10-10 10H40c-6 0-10-4-10-10V26c0-6 4-10 10-10z" fill="url(#h)"/>
  <path d="M43 27v14M54 27v14M65 27v14M76 32v9" stroke="${p.accent}" stroke-width="6" stroke-linecap="round"/><rect x="40" y="60" width="48" height="30" rx="6" fill="${p.side}" opacity=".6"/>`;

export const normal = () => state(cameraDefinitions(p), camera + badge(green, tick));
export const abnormal = () => state(cameraDefinitions(p), camera + badge(red, bang));
/** Its lid is closed. */
export const privateMode = () =>
  state(
    cameraDefinitions(p),
    `${camera}<circle cx="68" cy="50" r="25.5" fill="url(#h)"/><path d="M50 50c9 8 27 8 36 0M54 58l-4 5M68 61v6M82 58l4 5" fill="none" stroke="${p.deep}" stroke-width="4" stroke-linecap="round"/>`,
  );
export const cameraOffline = () =>
  state(cameraDefinitions(p), `<g opacity=".45">${camera}</g>${badge(p.deep, 'M92 80l16 16M108 80L92 96')}`);
export const noNetwork = () => state(bodies(p), `<g transform="translate(-12)">${router(p)}</g>`);
export const notAllowed = () => state(bodies(p), padlock(p));
export const storageFault = () => state(bodies(p), memoryCard + badge(red, bang));
export const noCloudStorage = () => state(bodies(p), cloud + badge(p.accent, pause));
export const cloudLocked = () =>
  state(bodies(p), `${cloud}<g transform="translate(68 52) scale(.5)">${padlock(p)}</g>`);

/** Behind the end of a report's card. */
export const verdict = (good: boolean) =>
  svg(
    60,
    60,
    `<g opacity=".16"><circle cx="34" cy="34" r="26" fill="${good ? green : red}"/><path d="${good ? 'M23 35l8 8 15-17' : 'M34 21v16M34 46v.1'}" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/></g>`,
  );
