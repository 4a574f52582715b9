export interface GlyphPath {
  d: string;
  color: string;
  /** The width of a drawn line; without it the path is filled. */
  line?: number;
  opacity?: number;
}

/** What a text is written in; on a dark page a glyph follows the text. */
export const ink = '#2c2c2c';
const grey = '#c6c6c6';
const brand = '#f18d00';
const white = '#ffffff';

const line = (d: string, color = ink, width = 1.8): GlyphPath => ({ d, color, line: width });
const disc = (color: string): GlyphPath => ({ d: 'M12 2a10 10 0 1 1 0 20a10 10 0 1 1 0-20z', color });
const ring = (color: string): GlyphPath => line('M12 3a9 9 0 1 1 0 18a9 9 0 1 1 0-18z', color, 1.6);
const tick = line('M7.5 12.4l3.1 3.1 6-6.6', white, 2);

const waves = [
  'M12 18.6v.1',
  'M8.8 15.4a4.5 4.5 0 0 1 6.4 0',
  'M5.9 12.4a8.6 8.6 0 0 1 12.2 0',
  'M3 9.4a12.7 12.7 0 0 1 18 0',
];

/** How well a device receives, from 0 to 4. */
const wifi = (level: number) =>
  waves.map((wave, index) => ({ ...line(wave, ink, 2), opacity: index < level ? 1 : 0.25 }));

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
  wifi0: wifi(0),
  wifi1: wifi(1),
  wifi2: wifi(2),
  wifi3: wifi(3),
  wifi4: wifi(4),
  sun: [
    line('M12 7.6a4.4 4.4 0 1 1 0 8.8a4.4 4.4 0 1 1 0-8.8z'),
    line(
      'M12 2.5v2M12 19.5v2M2.5 12h2M19.5 12h2M5.3 5.3l1.4 1.4M17.3 17.3l1.4 1.4M18.7 5.3l-1.4 1.4M6.7 17.3l-1.4 1.4',
    ),
  ],
  temperature: [line('M9.5 13.8V6a2.5 2.5 0 0 1 5 0v7.8a4.2 4.2 0 1 1-5 0zM12 9v8')],
  power: [line('M12 4v8M7.2 6.6a7.5 7.5 0 1 0 9.6 0')],
  eye: [
    line('M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12z'),
    line('M12 9a3 3 0 1 1 0 6a3 3 0 1 1 0-6z'),
  ],
  eyeClosed: [line('M3 9.5c2 3 5.2 4.8 9 4.8s7-1.8 9-4.8M12 14.5v3.2M6 13l-1.9 2.6M18 13l1.9 2.6')],
  offline: [
    line(
      'M4.5 4.5l15 15M8.5 15.5a5 5 0 0 1 6 0M5.4 12.2a9.5 9.5 0 0 1 4.2-2.3M14.5 9.9a9.5 9.5 0 0 1 4.1 2.3M12 18.8v.1',
    ),
  ],
  picture: [line('M4 5.5h16v13H4zM4 16l4.5-4.5 3.5 3.5 3-3L20 16.5M15.5 9.2v.1', grey)],

  // People, and how to reach them
  person: [
    line('M12 4a4 4 0 1 1 0 8a4 4 0 1 1 0-8zM4.5 20c.7-3.6 3.7-5.4 7.5-5.4s6.8 1.8 7.5 5.4', ink, 1.6),
  ],
  mail: [line('M3.5 6h17v12.5h-17zM4 6.8l8 6.2 8-6.2', ink, 1.6)],
  phone: [
    line(
      'M5.8 4h3.4l1.6 4.2-2 1.6a11.5 11.5 0 0 0 5.4 5.4l1.6-2 4.2 1.6v3.4a2 2 0 0 1-2.2 2A15.5 15.5 0 0 1 3.8 6.2a2 2 0 0 1 2-2.2z',
      ink,
      1.6,
    ),
  ],
  qrCode: [
    line(
      'M4 4h6v6H4zM14 4h6v6h-6zM4 14h6v6H4zM14 14h2.5v2.5H14zM20 14v.1M17.5 17.5H20V20h-2.5zM14 20v.1',
      ink,
      1.6,
    ),
  ],
  clock: [line('M12 3.5a8.5 8.5 0 1 1 0 17a8.5 8.5 0 1 1 0-17zM12 7.5V12l3 2', ink, 1.6)],

  // Devices, and what people do with them
  camera: [
    line(
      'M12 3.5a6.5 6.5 0 1 1 0 13a6.5 6.5 0 1 1 0-13zM12 7.7a2.3 2.3 0 1 1 0 4.6a2.3 2.3 0 1 1 0-4.6zM9.5 16l-1.5 4.5h8L14.5 16',
      ink,
      1.6,
    ),
  ],
  recorder: [line('M3.5 8h17v8.5h-17zM7 12.2h.1M10 12.2h.1M14 12.2h3.5M6.5 19.5h11', ink, 1.6)],
  alarmHub: [line('M6 10.5h12v9.5H6zM12 15.2v.1M8.5 7.5a5 5 0 0 1 7 0M6 5a8.5 8.5 0 0 1 12 0', ink, 1.6)],
  video: [line('M3.5 7h11.5v10H3.5zM15 11l5.5-3v8L15 13', ink, 1.6)],
  steer: [
    line(
      'M12 4v16M4 12h16M9.8 6L12 3.8 14.2 6M9.8 18l2.2 2.2 2.2-2.2M6 9.8L3.8 12 6 14.2M18 9.8l2.2 2.2-2.2 2.2',
      ink,
      1.6,
    ),
  ],
  bell: [line('M6 16.5V11a6 6 0 0 1 12 0v5.5l1.5 1.5h-15zM10 20.5a2.4 2.4 0 0 0 4 0', ink, 1.6)],
  cloud: [line('M7 18.5a4.5 4.5 0 0 1-.6-8.96 6 6 0 0 1 11.5 1.36 3.85 3.85 0 0 1-.4 7.6z', ink, 1.6)],
  cloudRemove: [
    line('M7 18.5a4.5 4.5 0 0 1-.6-8.96 6 6 0 0 1 11.5 1.36 3.85 3.85 0 0 1-.4 7.6zM9.5 14h5', ink, 1.6),
  ],
  memoryCard: [line('M6.5 3.5h7.5l3.5 3.5v13.5h-11zM9.5 7v2.5M12 7v2.5M14.5 8.5v1', ink, 1.6)],
  adjust: [
    line(
      'M4 7.5h9M18 7.5h2M4 16.5h2M11 16.5h9M15.5 5a2.5 2.5 0 1 1 0 5a2.5 2.5 0 1 1 0-5zM8.5 14a2.5 2.5 0 1 1 0 5a2.5 2.5 0 1 1 0-5z',
      ink,
      1.6,
    ),
  ],
  sensor: [
    line(
      'M12 9.5a2.5 2.5 0 1 1 0 5a2.5 2.5 0 1 1 0-5zM7.7 16.3a6 6 0 0 1 0-8.6M16.3 7.7a6 6 0 0 1 0 8.6M5 19a10 10 0 0 1 0-14M19 5a10 10 0 0 1 0 14',
      ink,
      1.6,
    ),
  ],
  unlocked: [line('M5.5 11h13v9h-13zM8.5 11V7.8a3.5 3.5 0 0 1 6.8-1.1M12 14.7v1.8', ink, 1.6)],

  // Plans and what they bring
  plan: [
    line(
      'M6.5 3.5H14L17.5 7v13.5h-11zM9.7 15.8a1.7 1.7 0 0 1-.1-3.4 2.4 2.4 0 0 1 4.5.6 1.4 1.4 0 0 1-.1 2.8z',
      ink,
      1.6,
    ),
  ],
  shield: [
    line('M12 3l7 2.6v5.6c0 4.3-2.9 7.7-7 9.8-4.1-2.1-7-5.5-7-9.8V5.6zM9 11.8l2.2 2.2 4-4.2', ink, 1.6),
  ],
  payCard: [line('M3.5 6h17v12.5h-17zM3.5 10h17M7 15h4', ink, 1.6)],
  settings: [
    line('M12 3l7.8 4.5v9L12 21l-7.8-4.5v-9zM12 8.8a3.2 3.2 0 1 1 0 6.4a3.2 3.2 0 1 1 0-6.4z', ink, 1.6),
  ],
  ai: [line('M4 8V4h4M16 4h4v4M20 16v4h-4M8 20H4v-4M8 15.5l2.6-7 2.6 7M8.9 13.2h3.4M16 8.5v7', ink, 1.6)],
  rocket: [
    line(
      'M12 3c3 2.2 4.5 5.2 4.5 8.5V16h-9v-4.5C7.5 8.2 9 5.2 12 3zM7.5 12L5 15v3l2.5-2M16.5 12l2.5 3v3l-2.5-2M12 9.5v.1M10.5 19v1.5M13.5 19v1.5',
      grey,
      1.6,
    ),
  ],
  tag: [line('M4 4h7.5l8.5 8.5-7.5 7.5L4 11.5zM8 8v.1', grey, 1.6)],
  info: [ring(grey), line('M12 11v5.2M12 7.7v.1', grey)],
};

/** Glyphs that point along the reading direction turn with it. */
export const directed = new Set(['back', 'next']);

/** What the page templates of devices call the glyphs that they show. */
export const templateNames: Record<string, string> = {
  quvo_dsetting_icon_ds_wifi: 'wifi4',
  quvo_common_btn_checkbox_l: 'checked',
  quvo_common_btn_checkbox_n: 'unchecked',
  'checkbox_d-01': 'checked',
  quvo_common_btn_visible_h: 'eye',
  quvo_common_btn_invisible_h: 'eyeClosed',
  quvo_common_btn_doubt: 'help',
  quvo_common_btn_switch: 'power',
  quvo_iot_icon_switch: 'power',
  quvo__ben_temperature: 'temperature',
  icon_iot_icon_bright: 'sun',
  icon_iot_icon_temper: 'temperature',
  iot_btn_delete: 'clear',
};
