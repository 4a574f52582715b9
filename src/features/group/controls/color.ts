/** A light of full brightness. */
export interface Color {
  /** In degrees of the colour circle. */
  hue: number;
  /** In percent: 0 is white. */
  saturation: number;
}

const degrees = 180 / Math.PI;

/** The colour at a place on the wheel, seen from its middle. Beyond the rim it is that of the rim. */
export const colorAt = (x: number, y: number, radius: number): Color => ({
  hue: (Math.round(Math.atan2(y, x) * degrees) + 360) % 360,
  saturation: Math.round(100 * Math.min(Math.hypot(x, y) / radius, 1)),
});

export function placeOf({ hue, saturation }: Color, radius: number) {
  const way = (radius * Math.min(Math.max(saturation, 0), 100)) / 100;
  return { x: way * Math.cos(hue / degrees), y: way * Math.sin(hue / degrees) };
}

export const paintOf = ({ hue, saturation }: Color) => `hsl(${hue}, 100%, ${100 - saturation / 2}%)`;
