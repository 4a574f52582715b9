import type { Settings, TemplateColor } from '../../src/features/panel/template';

const rgb = (r: number, g: number, b: number, a = 1): TemplateColor => ({ r, g, b, a });

export const colors = {
  white: rgb(255, 255, 255),
  page: rgb(246, 246, 246),
  ink: rgb(44, 44, 44),
  quiet: rgb(143, 143, 143),
  brand: rgb(241, 141, 0),
  danger: rgb(255, 79, 79),
  off: rgb(221, 221, 223),
  clear: rgb(255, 255, 255, 0),
};

const { ink, quiet, brand, off, clear, white } = colors;

/** How the makers' rows look. They lie on a white card, whose round corners the last one shares. */
export const row: Settings = {
  backgroundColor: clear,
  textSize: 16,
  textColor: ink,
  titleVisible: true,
  titleSize: 16,
  titleColor: ink,
  subTitleSize: 13,
  subTitleColor: quiet,
  contentSize: 14,
  contentColor: quiet,
  iconSize: 22,
  iconColor: ink,
  activeColor: brand,
  color: off,
  offlineStyle: '0',
};

export const last: Settings = { borderRadius: 14 };

export const card: Settings = { backgroundColor: white, borderRadius: 14 };

/** For the cells of a settings page. */
export const cell: Settings = { backgroundColor: clear, textColor: ink };

export const pageStyle = { backgroundColor: colors.page, headBackgroundColor: colors.page };

export const property = (value: string) => ({ type: 'properties', value }) as const;
