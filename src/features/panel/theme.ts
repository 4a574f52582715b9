import { light, type Theme } from '../../core/ui/theme';
import { colorOf } from './colors';
import { panelStore } from './panel';
import type { TemplateTheme } from './template';

export const useTemplateTheme = () => themeOf(panelStore.useStore(({ panel }) => panel.template.theme));

/** A template may ask for many colours at once. A button has room for one, the brand's own. */
export const themeOf = ({ themeColor, radius = 22 }: TemplateTheme = {}): Theme => ({
  ...light,
  primary: colorOf(themeColor, light.primary) ?? light.primary,
  buttonRadius: radius,
});
