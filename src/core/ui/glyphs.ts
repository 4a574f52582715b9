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

/** All glyphs are drawn with one pen. */
const width = 1.6;

const line = (d: string, color = ink): GlyphPath => ({ d, color, line: width });
const circle = (x: number, y: number, r: number) =>
  `M${x} ${y - r}a${r} ${r} 0 1 1 0 ${2 * r}a${r} ${r} 0 1 1 0-${2 * r}z`;
const box = (x: number, y: number, w: number, h: number, r = 2) =>
  `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1-${r} ${r}h${2 * r - w}a${r} ${r} 0 0 1-${r}-${r}v${2 * r - h}a${r} ${r} 0 0 1 ${r}-${r}z`;

const star =
  'M11.1 4.6a1 1 0 0 1 1.8 0l1.7 3.5a1 1 0 0 0 .8.6l3.9.6a1 1 0 0 1 .6 1.7l-2.8 2.7a1 1 0 0 0-.3.9l.7 3.8a1 1 0 0 1-1.5 1.1l-3.5-1.8a1 1 0 0 0-1 0L8 19.5a1 1 0 0 1-1.5-1.1l.7-3.8a1 1 0 0 0-.3-.9L4.1 11a1 1 0 0 1 .6-1.7l3.9-.6a1 1 0 0 0 .8-.6z';

const disc = (color: string): GlyphPath => ({ d: circle(12, 12, 10), color });
const ring = (color: string) => line(circle(12, 12, 9), color);
const tick = line('M7.5 12.4l3.1 3.1 6-6.6', white);
const cross = line('M8.5 8.5l7 7M15.5 8.5l-7 7', white);

const waves = [
  'M12 18.6v.1',
  'M8.8 15.4a4.5 4.5 0 0 1 6.4 0',
  'M5.9 12.4a8.6 8.6 0 0 1 12.2 0',
  'M3 9.4a12.7 12.7 0 0 1 18 0',
];

/** How well a device receives, from 0 to 4. The waves that it misses are pale. */
const wifi = (level: number) =>
  [line(waves.slice(0, level).join('')), { ...line(waves.slice(level).join('')), opacity: 0.25 }].filter(
    ({ d }) => d,
  );

const shell = `${box(2.5, 7, 17, 10)}M22 10.5v3`;

/** How full a battery is, from 0 to 4. */
const battery = (level: number, color = ink): GlyphPath[] => [
  line(shell),
  ...(level ? [{ d: box(5, 9.5, 3 * level, 5, 1), color }] : []),
];

const sky = 'M7 18.5a4.5 4.5 0 0 1-.6-8.96 6 6 0 0 1 11.5 1.36 3.85 3.85 0 0 1-.4 7.6z';
const card =
  'M8.5 3.5h5.7a2 2 0 0 1 1.4.6l2.3 2.3a2 2 0 0 1 .6 1.4v10.7a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2v-13a2 2 0 0 1 2-2z';
const frame = box(3.5, 5, 17, 14);
const bell =
  'M6.5 10.5a5.5 5.5 0 0 1 11 0v4l1.6 2.3a1.1 1.1 0 0 1-.9 1.7H5.8a1.1 1.1 0 0 1-.9-1.7l1.6-2.3zM10 21h4';
const hill = 'M4 16.5l3.8-3.8a1.7 1.7 0 0 1 2.4 0l2.8 2.8 1.6-1.6a1.7 1.7 0 0 1 2.4 0L20 16.9M15.5 9v.1';
const corners =
  'M4 8V6a2 2 0 0 1 2-2h2M16 4h2a2 2 0 0 1 2 2v2M20 16v2a2 2 0 0 1-2 2h-2M8 20H6a2 2 0 0 1-2-2v-2';
const sheet =
  'M7.5 3.5h6.2a2 2 0 0 1 1.4.6l2.8 2.8a2 2 0 0 1 .6 1.4v10.2a2 2 0 0 1-2 2h-9a2 2 0 0 1-2-2v-13a2 2 0 0 1 2-2z';

/** Every glyph is drawn on a square of 24 units. Paths take the colours that an icon is given in this order. */
export const glyphs = {
  // Ways on, and marks
  back: [line('M15 5l-7 7 7 7')],
  next: [line('M9 5l7 7-7 7', grey)],
  up: [line('M5 15l7-7 7 7', grey)],
  down: [line('M5 9l7 7 7-7', grey)],
  close: [line('M6 6l12 12M18 6L6 18')],
  check: [line('M5 12.5l4.6 4.6L19 7.5', brand)],
  plus: [line('M12 5v14M5 12h14')],
  minus: [line('M5 12h14')],
  search: [line(`${circle(10.5, 10.5, 6.5)}M15.3 15.3L20 20`)],
  clear: [disc(grey), cross],
  unchecked: [ring('#d9d9d9')],
  checked: [disc(brand), tick],
  add: [disc('#13c69a'), line('M12 7.5v9M7.5 12h9', white)],
  remove: [disc('#ff4f4f'), line('M7.5 12h9', white)],
  success: [disc('#13c69a'), tick],
  warning: [disc('#f09e4c'), line('M12 7v6M12 16.5v.1', white)],
  failure: [disc('#ff4f4f'), cross],
  help: [ring(ink), line('M9.6 9.7a2.5 2.5 0 1 1 3.6 2.3c-.8.4-1.2.9-1.2 1.8M12 16.7v.1')],
  info: [ring(grey), line('M12 11v5.2M12 7.7v.1', grey)],
  copy: [line(`${box(8.5, 8.5, 12, 12)}M5.5 15.5a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2`)],
  edit: [
    line(
      'M4.5 19.5l.7-3.7a2 2 0 0 1 .5-1L15.6 4.9a2 2 0 0 1 2.8 0l.7.7a2 2 0 0 1 0 2.8L9.2 18.3a2 2 0 0 1-1 .5zM13.7 6.8l3.5 3.5',
    ),
  ],
  sort: [line('M5 8h14M5 12h14M5 16h14', grey)],
  moveTo: [line('M13 4.5h4.5a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H13M3.5 12h11M10.5 8l4 4-4 4')],
  refresh: [line('M19.5 12a7.5 7.5 0 1 1-2.2-5.3L19.5 9M19.5 4.5V9H15')],
  settings: [
    line(
      `M10.3 4Q12 3 13.7 4L18.1 6.5Q19.8 7.5 19.8 9.5V14.5Q19.8 16.5 18.1 17.5L13.7 20Q12 21 10.3 20L5.9 17.5Q4.2 16.5 4.2 14.5V9.5Q4.2 7.5 5.9 6.5z${circle(12, 12, 3.2)}`,
    ),
  ],
  adjust: [line(`M4 7.5h9M18 7.5h2M4 16.5h2M11 16.5h9${circle(15.5, 7.5, 2.5)}${circle(8.5, 16.5, 2.5)}`)],

  // What a device measures and does
  wifi0: wifi(0),
  wifi1: wifi(1),
  wifi2: wifi(2),
  wifi3: wifi(3),
  wifi4: wifi(4),
  offline: [
    line(
      'M4.5 4.5l15 15M8.5 15.5a5 5 0 0 1 6 0M5.4 12.2a9.5 9.5 0 0 1 4.2-2.3M14.5 9.9a9.5 9.5 0 0 1 4.1 2.3M12 18.8v.1',
    ),
  ],
  battery0: battery(0),
  battery1: battery(1, '#ff4f4f'),
  battery2: battery(2),
  battery3: battery(3),
  battery4: battery(4),
  charging: [line(shell, '#13c69a'), line('M11.5 9l-2.5 3h4l-2.5 3', '#13c69a')],
  sun: [
    line(
      `${circle(12, 12, 4.2)}M12 2.8v1.7M12 19.5v1.7M2.8 12h1.7M19.5 12h1.7M5.5 5.5l1.2 1.2M17.3 17.3l1.2 1.2M18.5 5.5l-1.2 1.2M6.7 17.3l-1.2 1.2`,
    ),
  ],
  temperature: [line('M9.5 13.8V6a2.5 2.5 0 0 1 5 0v7.8a4.2 4.2 0 1 1-5 0zM12 9v8')],
  power: [line('M12 4v8M7.2 6.6a7.5 7.5 0 1 0 9.6 0')],
  eye: [
    line(
      `M2.8 13a2 2 0 0 1 0-2C5 7.5 8.2 5.5 12 5.5s7 2 9.2 5.5a2 2 0 0 1 0 2c-2.2 3.5-5.4 5.5-9.2 5.5S5 16.5 2.8 13z${circle(12, 12, 3)}`,
    ),
  ],
  eyeClosed: [line('M3 9.5c2 3 5.2 4.8 9 4.8s7-1.8 9-4.8M12 14.5v3.2M6 13l-1.9 2.6M18 13l1.9 2.6')],
  locked: [line(`${box(5.5, 10.5, 13, 10)}M8.5 10.5V7.5a3.5 3.5 0 0 1 7 0v3M12 14.5v2`)],
  unlocked: [line(`${box(5.5, 10.5, 13, 10)}M8.5 10.5V7.3a3.5 3.5 0 0 1 6.8-1.1M12 14.5v2`)],
  bell: [line(bell)],
  mute: [line('M19.8 14.3A8.3 8.3 0 1 1 9.7 4.2a1 1 0 0 1 1.1 1.4 6.8 6.8 0 0 0 7.6 7.6 1 1 0 0 1 1.4 1.1z')],
  message: [
    line(
      'M6 4.5h12a2 2 0 0 1 2 2v8.5a2 2 0 0 1-2 2h-5.5l-3.7 3a.8.8 0 0 1-1.3-.6V17H6a2 2 0 0 1-2-2V6.5a2 2 0 0 1 2-2zM8 9h8M8 12.5h5',
    ),
  ],
  volume: [
    line(
      'M5 9.5h2.2l4-3.4a.8.8 0 0 1 1.3.6v10.6a.8.8 0 0 1-1.3.6l-4-3.4H5a1.5 1.5 0 0 1-1.5-1.5v-2A1.5 1.5 0 0 1 5 9.5zM15.5 9.2a4 4 0 0 1 0 5.6M18 6.7a7.5 7.5 0 0 1 0 10.6',
    ),
  ],
  clock: [line(`${circle(12, 12, 8.5)}M12 7.5V12l3 2`)],
  countdown: [line(`${circle(12, 13, 7.5)}M12 9v4l2.5 1.5M9.5 2.8h5M18 6l1.2 1.2`)],
  calendar: [line(`${box(4, 5, 16, 15)}M4 9.8h16M8 3.2v3.3M16 3.2v3.3`)],
  timeLeft: [
    line(
      'M7 3.5h10M7 20.5h10M8 3.5v3.2c0 2.3 4 3.3 4 5.3s-4 3-4 5.3v3.2M16 3.5v3.2c0 2.3-4 3.3-4 5.3s4 3 4 5.3v3.2',
    ),
  ],
  globe: [
    line(
      `${circle(12, 12, 8.5)}M3.5 12h17M12 3.5c2.5 2.5 3.7 5.3 3.7 8.5s-1.2 6-3.7 8.5c-2.5-2.5-3.7-5.3-3.7-8.5s1.2-6 3.7-8.5z`,
    ),
  ],
  ruler: [
    line(
      'M3.9 14.7L14.7 3.9a2 2 0 0 1 2.8 0l2.6 2.6a2 2 0 0 1 0 2.8L9.3 20.1a2 2 0 0 1-2.8 0l-2.6-2.6a2 2 0 0 1 0-2.8zM7.2 11.4l2 2M10.3 8.3l2 2M13.4 5.2l2 2',
    ),
  ],
  shortcut: [line(`${box(6, 3, 12, 18)}M12 9v6M9 12h6`)],
  guide: [
    line(
      'M12 7c-1.6-1.5-4-2-6.5-2a2 2 0 0 0-2 2v9.5a2 2 0 0 0 2 2c2.5 0 4.9.5 6.5 2 1.6-1.5 4-2 6.5-2a2 2 0 0 0 2-2V7a2 2 0 0 0-2-2c-2.5 0-4.9.5-6.5 2zM12 7v13',
    ),
  ],

  // People and homes, and how to reach them
  person: [line(`${circle(12, 8, 4)}M4.5 20c.7-3.6 3.7-5.4 7.5-5.4s6.8 1.8 7.5 5.4`)],
  people: [
    line(
      `${circle(9, 8.5, 3.5)}M2.8 19.5c.5-3.2 3-5 6.2-5s5.7 1.8 6.2 5M15.5 5.2a3.5 3.5 0 0 1 0 6.6M17.8 14.9c1.9.7 3.1 2.3 3.4 4.6`,
    ),
  ],
  share: [
    line(
      `${circle(6.5, 12, 2.7)}${circle(17, 6, 2.7)}${circle(17, 18, 2.7)}M8.9 10.6l5.7-3.2M8.9 13.4l5.7 3.2`,
    ),
  ],
  mail: [line(`${box(3.5, 5.5, 17, 13)}M4.5 7.5l6.3 4.7a2 2 0 0 0 2.4 0l6.3-4.7`)],
  phone: [
    line(
      'M6 4h2.3a2 2 0 0 1 1.9 1.3l.6 1.7a2 2 0 0 1-.6 2.2l-.8.6a11.5 11.5 0 0 0 4.8 4.8l.6-.8a2 2 0 0 1 2.2-.6l1.7.6a2 2 0 0 1 1.3 1.9V18a2 2 0 0 1-2.2 2A15.5 15.5 0 0 1 4 6.2 2 2 0 0 1 6 4z',
    ),
  ],
  qrCode: [
    line(
      `${box(4, 4, 6.5, 6.5)}${box(13.5, 4, 6.5, 6.5)}${box(4, 13.5, 6.5, 6.5)}M13.5 13.5h2.5v2.5M20 13.5v.1M19.9 17.5V20h-2.5M13.5 20v.1`,
    ),
  ],
  home: [
    line(
      'M4 11l6.7-5.9a2 2 0 0 1 2.6 0L20 11M6 9.5V18a2 2 0 0 0 2 2h8a2 2 0 0 0 2-2V9.5M10 20v-4a2 2 0 0 1 4 0v4',
    ),
  ],
  room: [line('M4 20.5h16M6.5 20.5v-15a2 2 0 0 1 2-2h7a2 2 0 0 1 2 2v15M14 12v.1')],
  place: [
    line(
      `M12 3.5a6.5 6.5 0 0 1 6.5 6.5c0 4.2-3.3 7.6-5.3 9.9a1.6 1.6 0 0 1-2.4 0c-2-2.3-5.3-5.7-5.3-9.9A6.5 6.5 0 0 1 12 3.5z${circle(12, 10, 2.3)}`,
    ),
  ],
  pin: [
    {
      d: 'M12 2.5a6.8 6.8 0 0 1 6.8 6.8c0 4.6-4 8.7-6.1 12a.8.8 0 0 1-1.4 0c-2.1-3.3-6.1-7.4-6.1-12A6.8 6.8 0 0 1 12 2.5z',
      color: brand,
    },
    { d: circle(12, 9.3, 2.6), color: white },
  ],
  group: [
    line(
      `${box(4, 4, 6.5, 6.5)}${box(13.5, 4, 6.5, 6.5)}${box(4, 13.5, 6.5, 6.5)}${box(13.5, 13.5, 6.5, 6.5)}`,
    ),
  ],

  // Devices, and what people do with them
  camera: [line(`${circle(12, 9.5, 6.5)}${circle(12, 9.5, 2.3)}M12 16v4.5M8 20.5h8`)],
  recorder: [line(`${box(3, 8, 18, 9)}M7 12.5h.1M10 12.5h.1M14 12.5h3.5`)],
  alarmHub: [
    line(
      'M7 10.5V18a2 2 0 0 0 2 2h6a2 2 0 0 0 2-2v-7.5M5 10.5h14M7.5 10.5a4.5 4.5 0 0 1 9 0M12 3v.1M4.8 5.5l.1.1M19.2 5.5l-.1.1',
    ),
  ],
  lamp: [line('M5.5 12a6.5 6.5 0 0 1 13 0zM12 12v8.5M8.5 20.5h7')],
  vacuum: [line(`${circle(12, 12, 8.5)}${circle(12, 12, 2.3)}M6.3 9.7a6.1 6.1 0 0 1 11.4 0`)],
  sensor: [
    line(
      `${circle(12, 12, 2.5)}M7.7 16.3a6 6 0 0 1 0-8.6M16.3 7.7a6 6 0 0 1 0 8.6M5 19a10 10 0 0 1 0-14M19 5a10 10 0 0 1 0 14`,
    ),
  ],
  video: [line(`${box(3, 6.5, 12.5, 11)}M15.5 11l3.9-2.6a1 1 0 0 1 1.6.8v5.6a1 1 0 0 1-1.6.8L15.5 13`)],
  steer: [
    line(
      'M12 4v16M4 12h16M9.8 6.2L12 4l2.2 2.2M9.8 17.8L12 20l2.2-2.2M6.2 9.8L4 12l2.2 2.2M17.8 9.8L20 12l-2.2 2.2',
    ),
  ],
  panorama: [
    line(
      'M8 15.9c-2.7-.7-4.5-2.1-4.5-3.9 0-2.5 3.8-4.5 8.5-4.5s8.5 2 8.5 4.5-3.8 4.5-8.5 4.5M14.5 14L12 16.5l2.5 2.5',
    ),
  ],
  star: [line(star)],
  starGiven: [{ d: star, color: brand }],
  locate: [line(`${circle(12, 12, 6)}M12 3v3M12 18v3M3 12h3M18 12h3M12 12v.1`)],
  remote: [
    line(`${box(7.5, 3, 9, 18, 3)}${circle(12, 8, 2)}M10.5 13.5h.1M13.5 13.5h.1M10.5 17h.1M13.5 17h.1`),
  ],
  map: [
    line(
      'M9 4.7L5.3 6.2a2 2 0 0 0-1.3 1.9v9.2a1.3 1.3 0 0 0 1.8 1.2L9 17.3l6 2 3.7-1.5a2 2 0 0 0 1.3-1.9V6.7a1.3 1.3 0 0 0-1.8-1.2L15 6.7zM9 4.7v12.6M15 6.7v12.6',
    ),
  ],
  brush: [
    line(
      'M12 3.5v6M7 13.5v-1.5a2.5 2.5 0 0 1 2.5-2.5h5a2.5 2.5 0 0 1 2.5 2.5v1.5zM7 13.5l-1 5a1.7 1.7 0 0 0 1.7 2h8.6a1.7 1.7 0 0 0 1.7-2l-1-5M10.3 17v3.5M13.7 17v3.5',
    ),
  ],
  edgeBrush: [
    line(
      `${circle(12, 12, 2.2)}M12 9.8C11.6 7 13 4.6 16 3.4M13.9 13.1C16.5 14.2 17.9 16.6 17.4 19.8M10.1 13.1C7.9 14.8 5.1 14.8 2.6 12.8`,
    ),
  ],
  rollerBrush: [line(`${box(4, 8.5, 16, 7, 3.5)}M2 12h2M20 12h2M8 8.5l2 7M12 8.5l2 7`)],
  filter: [line(`${box(5, 4, 14, 16)}M8.7 8v8M12 8v8M15.3 8v8`)],
  moon: [line('M19.6 14.4A8 8 0 1 1 9.6 4.4a6.4 6.4 0 0 0 10 10z')],
  doorWay: [line('M4.5 4v16M19.5 4v16M8 12h8M10.5 9.5L8 12l2.5 2.5M13.5 9.5L16 12l-2.5 2.5')],

  // Pictures and recordings
  picture: [line(`${frame}${hill}`, grey)],
  start: [line('M8.5 6.6v10.8a.8.8 0 0 0 1.2.7l8.6-5.4a.8.8 0 0 0 0-1.4L9.7 5.9a.8.8 0 0 0-1.2.7z')],
  play: [line(`${frame}M10.5 9.8v4.4a.6.6 0 0 0 .9.5l3.6-2.2a.6.6 0 0 0 0-1l-3.6-2.2a.6.6 0 0 0-.9.5z`)],
  film: [line(`${frame}M7.5 5v14M16.5 5v14M3.5 9.7h4M3.5 14.3h4M16.5 9.7h4M16.5 14.3h4`)],
  cloud: [line(sky)],
  cloudRemove: [line(`${sky}M9.5 14h5`)],
  memoryCard: [line(`${card}M9.7 7v2.5M12.2 7v2.5M14.7 8.2v1.3`)],
  download: [line(`${card}M12.5 9.5v6.5M9.8 13.3l2.7 2.7 2.7-2.7`)],
  storage: [
    line(
      'M4.5 6.5c0-1.7 3.4-3 7.5-3s7.5 1.3 7.5 3-3.4 3-7.5 3-7.5-1.3-7.5-3zM4.5 6.5v11c0 1.7 3.4 3 7.5 3s7.5-1.3 7.5-3v-11M4.5 12c0 1.7 3.4 3 7.5 3s7.5-1.3 7.5-3',
    ),
  ],
  tag: [
    line(
      'M5.5 4h5.2a2 2 0 0 1 1.4.6l7.3 7.3a2 2 0 0 1 0 2.8l-4.7 4.7a2 2 0 0 1-2.8 0l-7.3-7.3a2 2 0 0 1-.6-1.4V5.5A1.5 1.5 0 0 1 5.5 4zM8.2 8.2v.1',
      grey,
    ),
  ],

  // Plans and what they bring
  plan: [line(`${sheet}M9.7 15.8a1.7 1.7 0 0 1-.1-3.4 2.4 2.4 0 0 1 4.5.6 1.4 1.4 0 0 1-.1 2.8z`)],
  shield: [
    line(
      'M11.3 3.3a2 2 0 0 1 1.4 0l5 1.8A2 2 0 0 1 19 7v4.2c0 4.1-2.6 7.4-6.3 9.5a1.5 1.5 0 0 1-1.4 0C7.6 18.6 5 15.3 5 11.2V7a2 2 0 0 1 1.3-1.9zM9 11.8l2.2 2.2 4-4.2',
    ),
  ],
  payCard: [line(`${box(3, 5.5, 18, 13)}M3 10h18M7 14.7h4`)],
  ai: [line(`${corners}M8 15.5l2.6-7 2.6 7M8.9 13.2h3.4M16 8.5v7`)],
  // Faults of a picture
  shaking: [line(`${box(6, 6.5, 12, 11)}M3 9v6M21 9v6`)],
  stripes: [line(`${frame}M7 15.5l6.5-7M11 16l6-6.5`)],
  noise: [line(`${frame}M8 9v.1M12 9.5v.1M16 9v.1M10 12.2v.1M14 12v.1M8 15v.1M12 15.2v.1M16 15v.1`)],
  tint: [
    line('M12 4c3.6 4 5.5 6.7 5.5 9.5a5.5 5.5 0 0 1-11 0C6.5 10.7 8.4 8 12 4zM12 16a2.5 2.5 0 0 0 2.5-2.5'),
  ],
  blur: [{ ...line(circle(9.5, 12, 6)), opacity: 0.4 }, line(circle(14.5, 12, 6))],
  flicker: [line('M12 4v16M5.1 8l13.8 8M18.9 8L5.1 16')],
  halfTone: [line(circle(12, 12, 8.5)), { d: 'M12 3.5a8.5 8.5 0 0 1 0 17z', color: ink }],
  inspection: [line(`${corners}M7 12.5h2l2-3.5 2.3 6 1.5-2.5H17`)],
  report: [line(`${sheet}M9 16.5v-3M12 16.5v-6M15 16.5v-1.5`)],
  records: [line(`${sheet}M9 10h3M9 13.3h6M9 16.6h6`)],
  sparkle: [
    line(
      'M12 3.8c.8 4.7 3.5 7.4 8.2 8.2-4.7.8-7.4 3.5-8.2 8.2-.8-4.7-3.5-7.4-8.2-8.2 4.7-.8 7.4-3.5 8.2-8.2z',
    ),
  ],
  gift: [
    line(
      'M5.5 11.5V18a2 2 0 0 0 2 2h9a2 2 0 0 0 2-2v-6.5M5 7.5h14a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1v-2a1 1 0 0 1 1-1zM12 7.5V20M12 7.5c-3.5 0-5.5-1-5.5-2.7a1.7 1.7 0 0 1 1.7-1.7c2 0 3.4 2 3.8 4.4.4-2.4 1.8-4.4 3.8-4.4a1.7 1.7 0 0 1 1.7 1.7c0 1.7-2 2.7-5.5 2.7z',
    ),
  ],
  parcel: [line('M4 8l8-4.2L20 8v8l-8 4.2L4 16zM4 8l8 4.2L20 8M12 12.2v8M8 5.9l8 4.2')],
} satisfies Record<string, readonly GlyphPath[]>;

export type GlyphName = keyof typeof glyphs;

/** Glyphs that point along the reading direction turn with it. */
export const directed = new Set<GlyphName>(['back', 'next', 'moveTo']);

/** What the cloud calls the glyphs that it names, mostly in the page templates of devices. */
const cloudNames: Record<string, GlyphName> = {
  'checkbox_d-01': 'checked',
  common_list_next: 'next',
  dsetting_icon_360xunhang: 'panorama',
  dsetting_icon_createshortcut: 'shortcut',
  dsetting_icon_erji_collectionxunhang: 'star',
  i_common_btn_listadd_l_d: 'memoryCard',
  i_dsetting_icon_ds_dpreview: 'film',
  i_dsetting_icon_ds_wifi: 'wifi4',
  i_dsetting_icon_erji_jilu: 'records',
  i_dsetting_icon_quick_ai: 'ai',
  i_dsetting_icon_quick_cloud: 'cloud',
  i_dsetting_icon_quick_feature: 'settings',
  i_dsetting_icon_quick_share: 'share',
  i_dsetting_icon_quick_video: 'video',
  icon_iot_icon_bright: 'sun',
  icon_iot_icon_temper: 'temperature',
  iot_btn_delete: 'clear',
  iot_common_icon_countdown: 'countdown',
  iot_common_icon_message: 'message',
  iot_common_icon_power: 'power',
  iot_common_icon_timing: 'clock',
  middlepage_icona_battery_charging: 'charging',
  middlepage_icona_battery_full: 'battery4',
  middlepage_icona_battery_l: 'battery3',
  middlepage_icona_battery_nor: 'battery2',
  middlepage_icona_wifi: 'wifi4',
  middlepage_iconb_locked: 'locked',
  quvo__ben_temperature: 'temperature',
  quvo_common_btn_checkbox_l: 'checked',
  quvo_common_btn_checkbox_n: 'unchecked',
  quvo_common_btn_copy: 'copy',
  quvo_common_btn_doubt: 'help',
  quvo_common_btn_invisible_h: 'eyeClosed',
  quvo_common_btn_switch: 'power',
  quvo_common_btn_visible_h: 'eye',
  quvo_common_listicon_doubt: 'help',
  quvo_common_nav_edit: 'edit',
  quvo_common_nav_refresh: 'refresh',
  quvo_deviceinfo_icon_ds: 'adjust',
  quvo_deviceinfo_icon_event: 'bell',
  quvo_dsetting_icon_danwei: 'ruler',
  quvo_dsetting_icon_dingwei: 'locate',
  quvo_dsetting_icon_door_alarmsetting: 'bell',
  quvo_dsetting_icon_door_triptime: 'doorWay',
  quvo_dsetting_icon_ds_dvolum: 'volume',
  quvo_dsetting_icon_ds_shared: 'share',
  quvo_dsetting_icon_ds_wifi: 'wifi4',
  quvo_dsetting_icon_duandianxusao: 'calendar',
  quvo_dsetting_icon_erji_timezone: 'globe',
  quvo_dsetting_icon_haocai: 'brush',
  quvo_dsetting_icon_quick_mute: 'mute',
  quvo_dsetting_icon_restart: 'refresh',
  quvo_dsetting_icon_yaokong: 'remote',
  quvo_dsetting_icon_zhinan: 'guide',
  quvo_dsetting_icon_zhinasaona: 'map',
  quvo_iot_icon_switch: 'power',
  quvo_middlepage_iconb_battery_offline: 'battery0',
  quvo_middlepage_iconb_battery_s: 'battery1',
  quvo_middlepage_iconb_wifi_1: 'wifi4',
  quvo_middlepage_iconb_wifi_2: 'wifi3',
  quvo_middlepage_iconb_wifi_3: 'wifi2',
  quvo_middlepage_iconb_wifi_4: 'wifi1',
  quvo_middlepage_iconb_wifi_5: 'wifi0',
};

/** The glyph that the cloud means, by a name of its own or by ours; none where we don't know it. */
export function cloudGlyph(name = ''): GlyphName | undefined {
  if (Object.hasOwn(cloudNames, name)) return cloudNames[name];
  return Object.hasOwn(glyphs, name) ? (name as GlyphName) : undefined;
}
