import { light, type Theme } from '../../core/ui/theme';
import { panelStore } from './panel';

/** What the page template of a device says about its panel's looks. */
export interface TemplateTheme {
  themeColor?: { r: number; g: number; b: number; a: number } | 'colorful';
  radius?: number;
}

export const useTemplateTheme = () => themeOf(panelStore.useStore(({ panel }) => panel.template.theme));

/** A template may ask for many colours at once. A button has room for one, the brand's own. */
export function themeOf({ themeColor, radius = 22 }: TemplateTheme = {}): Theme {
  if (!themeColor || themeColor === 'colorful') return { ...light, buttonRadius: radius };
  const { r, g, b, a } = themeColor;
  return { ...light, primary: `rgba(${r},${g},${b},${a})`, buttonRadius: radius };
}
