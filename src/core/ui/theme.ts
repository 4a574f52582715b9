import { createContext, useContext } from 'react';

/** What every shared component draws with. */
export interface Theme {
  dark: boolean;
  primary: string;
  onPrimary: string;
  text: string;
  subText: string;
  placeholder: string;
  /** Behind everything. */
  page: string;
  /** Rows, cards, dialogs, headers. */
  surface: string;
  /** Text fields and quiet controls on a surface. */
  field: string;
  /** Stands in for a picture that is missing or on its way. */
  tile: string;
  line: string;
  /** Around what can be pressed but is not filled. */
  outline: string;
  /** A switch that is off. */
  off: string;
  mask: string;
  danger: string;
  success: string;
  link: string;
  /** The corner radius of buttons, where it is not the button's own. */
  buttonRadius?: number;
}

export const light: Theme = {
  dark: false,
  primary: '#f18d00',
  onPrimary: '#ffffff',
  text: '#2c2c2c',
  subText: '#8f8f8f',
  placeholder: '#b8b8b8',
  page: '#f6f6f6',
  surface: '#ffffff',
  field: '#f6f6f6',
  tile: '#ebebee',
  line: '#efefef',
  outline: '#c2c2c2',
  off: '#dddddf',
  mask: 'rgba(0,0,0,0.45)',
  danger: '#ff4f4f',
  success: '#13c69a',
  link: '#1146ff',
};

export const dark: Theme = {
  ...light,
  dark: true,
  text: 'rgba(255,255,255,0.902)',
  subText: 'rgba(255,255,255,0.502)',
  placeholder: 'rgba(255,255,255,0.302)',
  page: '#111111',
  surface: '#202020',
  field: '#2d2d2d',
  tile: '#333335',
  line: 'rgba(255,255,255,0.08)',
  outline: 'rgba(255,255,255,0.3)',
  off: '#48484a',
  mask: 'rgba(0,0,0,0.65)',
  link: '#7f9bff',
};

/** Holds the colours of this moment for everything that a module draws. */
export const ThemeContext = createContext(light);

export const useTheme = () => useContext(ThemeContext);
