import { ink } from '../../core/ui/glyphs';
import type { Settings, TemplateColor } from './template';

export const transparent: TemplateColor = { r: 0, g: 0, b: 0, a: 0 };

/** A colour of a template. "colorful" leaves it to what is drawn. */
export function colorOf(color: TemplateColor | undefined, otherwise = ink): string | undefined {
  if (!color) return otherwise;
  if (color === 'colorful') return undefined;
  const { r, g, b, a } = color;
  // A page has hundreds, and phones read this form fastest.
  if (a === 1) return `#${((1 << 24) | (r << 16) | (g << 8) | b).toString(16).slice(1)}`;
  return `rgba(${r},${g},${b},${a})`;
}

/** From a percentage, which is whole where there is none. */
export const opacityOf = (percent: number | string = 100) => Math.round(Number(percent)) / 100;

/** What a template's part stands on. */
export const groundOf = ({ backgroundColor, borderRadius }: Settings, otherwise?: string) => ({
  backgroundColor: colorOf(backgroundColor, otherwise),
  borderRadius,
});
