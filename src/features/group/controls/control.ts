import type { Light } from '../groupApi';

/** What every control of a group is given. */
export interface ControlProps {
  /** Those that it drives, by their number. */
  properties: readonly string[];
  light: Light;
  onChange: (light: Light) => void;
}

/** Whether the lamps shine in a colour or in white, which the last of several controls decides. */
export const inColor = { 1010: 1 };
export const inWhite = { 1010: 0 };

export const allAt = (properties: readonly string[], value: number): Light =>
  Object.fromEntries(properties.map((property) => [property, value]));

/** Below its knob a slider keeps room for fingers, which a card has anyway. */
export const sliderInCard = { gap: 8, marginBottom: -8 };
