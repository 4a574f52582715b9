import { type GlyphPath, glyphs } from '../src/core/ui/glyphs';
import { svg } from './paint';

const path = ({ d, color, line, opacity = 1 }: GlyphPath, tint = color) =>
  `<path d="${d}" ${line ? `fill="none" stroke="${tint}" stroke-width="${line}"` : `fill="${tint}"`} opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** A glyph as a picture, in its own colours or in one. */
export const glyph = (name: string, tint?: string) =>
  svg(24, 24, glyphs[name].map((part) => path(part, tint)).join(''));

/** A glyph in the middle of a tile that the page draws. */
export const sign = (name: string, tint: string) =>
  svg(
    60,
    60,
    `<g transform="translate(13.2 13.2) scale(1.4)">${glyphs[name].map((part) => path(part, tint)).join('')}</g>`,
  );
