import { appStore } from '../core/shell/deviceApp';
import { storeOf } from '../core/shell/store';
import { dark, light, type Theme } from '../core/ui/theme';

const yellow = light;
const blue: Theme = { ...light, primary: '#6da3ff' };

/** By the name that the module's store holds; a name without a theme gives the yellow one. */
const twoThemes: Record<string, Theme> = { yellow, blue };
const threeThemes: Record<string, Theme> = { yellow: round(yellow), blue: round(blue), black: round(dark) };

/** Buttons with round ends, as the dialogs of these modules have them. */
function round(theme: Theme): Theme {
  return { ...theme, buttonRadius: 22 };
}

const useThemeOf = (themes: Record<string, Theme>) =>
  themes[appStore.useStore(({ app }) => app.theme)] ?? themes.yellow;

export const useLightTheme = () => useThemeOf(twoThemes);
export const usePhoneTheme = () => useThemeOf(threeThemes);

/** What the page template of a device says about its panel's looks. */
export interface TemplateTheme {
  themeColor?: { r: number; g: number; b: number; a: number } | 'colorful';
  radius?: number;
}

const panelStore = storeOf<{ panel: { state: { template: { theme?: TemplateTheme } } } }>();

export const useTemplateTheme = () => themeOf(panelStore.useStore(({ panel }) => panel.template.theme));

/** A template may ask for many colours at once. A button has room for one, the brand's own. */
export function themeOf({ themeColor, radius = 22 }: TemplateTheme = {}): Theme {
  if (!themeColor || themeColor === 'colorful') return { ...light, buttonRadius: radius };
  const { r, g, b, a } = themeColor;
  return { ...light, primary: `rgba(${r},${g},${b},${a})`, buttonRadius: radius };
}
