export interface GlyphPath {
  d: string;
  color: string;
  /** The width of a drawn line; without it the path is filled. */
  line?: number;
  opacity?: number;
}

const ink = '#2c2c2c';
const grey = '#c6c6c6';
const brand = '#f18d00';
const white = '#ffffff';

const line = (d: string, color = ink, width = 1.8): GlyphPath => ({ d, color, line: width });
const disc = (color: string): GlyphPath => ({ d: 'M12 2a10 10 0 1 1 0 20a10 10 0 1 1 0-20z', color });
const ring = (color: string): GlyphPath => line('M12 3a9 9 0 1 1 0 18a9 9 0 1 1 0-18z', color, 1.6);
const tick = line('M7.5 12.4l3.1 3.1 6-6.6', white, 2);

/** Every glyph is drawn on a square of 24 units. Paths take the colours that an icon is given in this order. */
export const glyphs: Record<string, readonly GlyphPath[]> = {
  back: [line('M15 5l-7 7 7 7')],
  next: [line('M9 5l7 7-7 7', grey)],
  up: [line('M5 15l7-7 7 7', grey)],
  down: [line('M5 9l7 7 7-7', grey)],
  close: [line('M6 6l12 12M18 6L6 18')],
  check: [line('M5 12.5l4.6 4.6L19 7.5', brand, 2.2)],
  plus: [line('M12 5v14M5 12h14')],
  minus: [line('M5 12h14')],
  search: [line('M10.5 4a6.5 6.5 0 1 1 0 13a6.5 6.5 0 1 1 0-13zM15.4 15.4L20 20')],
  clear: [disc(grey), line('M8.8 8.8l6.4 6.4M15.2 8.8l-6.4 6.4', white)],
  unchecked: [ring('#d9d9d9')],
  checked: [disc(brand), tick],
  success: [disc('#13c69a'), tick],
  warning: [disc('#f09e4c'), line('M12 6.8v6.6M12 16.9v.2', white, 2.2)],
  failure: [disc('#ff4f4f'), line('M8.5 8.5l7 7M15.5 8.5l-7 7', white, 2)],
  help: [ring(ink), line('M9.6 9.7a2.5 2.5 0 1 1 3.6 2.3c-.8.4-1.2.9-1.2 1.8M12 16.7v.1')],
  power: [line('M12 4v8M7.2 6.6a7.5 7.5 0 1 0 9.6 0')],
  eye: [
    line('M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12z'),
    line('M12 9a3 3 0 1 1 0 6a3 3 0 1 1 0-6z'),
  ],
  eyeClosed: [line('M3 9.5c2 3 5.2 4.8 9 4.8s7-1.8 9-4.8M12 14.5v3.2M6 13l-1.9 2.6M18 13l1.9 2.6')],
  offline: [
    line(
      'M4.5 4.5l15 15M8.5 15.5a5 5 0 0 1 6 0M5.4 12.2a9.500 9.500 0 0 1 4.200-2.300M14.500 9.900a9.500 9.500 0 0 1 4.100 2.300M12 18.800v.1',
    ),
  ],
  picture: [line('M4 5.500h16v13H4zM4 16l4.500-4.500 3.500 3.500 3-3L20 16.500M15.500 9.200v.1', grey)],
};

/** Glyphs that point along the reading direction turn with it. */
export const directed = new Set(['back', 'next']);
