import { appStore } from '../core/shell/deviceApp';
import { storeOf } from '../core/shell/store';
import { dark, light, type Theme } from '../core/ui/theme';

const yellow = light;
const blue: Theme = { ...light, primary: '#6da3ff' };

/** By the name that the module's store holds; a name without a theme gives the yellow one. */
const twoThemes: Record<string, Theme> = { yellow, blue };
const threeThemes: Record<string, Theme> = { ...twoThemes, black: dark };

const useThemeOf = (themes: Record<string, Theme>) =>
  themes[appStore.useStore(({ app }) => app.theme)] ?? yellow;

export const useLightTheme = () => useThemeOf(twoThemes);
export const usePhoneTheme = () => useThemeOf(threeThemes);

export interface TemplateColor {
  r: number;
  g: number;
  b: number;
  a: number;
}

/** What the page template of a device says about its panel's looks. */
export interface TemplateTheme {
  colors: { themeColor?: TemplateColor | 'colorful'; radius?: number };
}

const panelStore = storeOf<{ app: { state: { theme: TemplateTheme | string } } }>();

export function useTemplateTheme(): Theme {
  const theme = panelStore.useStore(({ app }) => app.theme);
  return typeof theme === 'string' ? themeOf({ colors: {} }) : themeOf(theme);
}

/** A template may ask for many colours at once. A button has room for one, the brand's own. */
export function themeOf({ colors: { themeColor, radius = 22 } }: TemplateTheme): Theme {
  if (!themeColor || themeColor === 'colorful') return { ...light, buttonRadius: radius };
  const { r, g, b, a } = themeColor;
  return { ...light, primary: `rgba(${r},${g},${b},${a})`, buttonRadius: radius };
}
