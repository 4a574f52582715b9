import { type GlyphName, type GlyphPath, glyphs } from '../src/core/ui/glyphs';
import { svg } from './paint';

const path = ({ d, color, line, opacity = 1 }: GlyphPath, tint = color) =>
  `<path d="${d}" ${line ? `fill="none" stroke="${tint}" stroke-width="${line}"` : `fill="${tint}"`} opacity="${opacity}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** A glyph's paths on their square of 24 units, in their own colours or in those given, one after the other. */
export const glyphParts = (name: GlyphName, ...tints: string[]) =>
  glyphs[name].map((part, index) => path(part, tints[index])).join('');

export const glyph = (name: GlyphName, ...tints: string[]) => svg(24, 24, glyphParts(name, ...tints));

/** A glyph in the middle of a tile that the page draws. */
export const sign = (name: GlyphName, tint: string) =>
  svg(60, 60, `<g transform="translate(13.2 13.2) scale(1.4)">${glyphParts(name, tint)}</g>`);
