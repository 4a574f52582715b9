import { appStore } from '../core/shell/deviceApp';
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
