import { bodies, defs, light as p, round, slope, standing, svg } from './paint';
import { warmth } from './scenes';

/** Where the robot rests and is charged. */
export const dock = () =>
  svg(
    80,
    110,
    `${defs(bodies(p) + warmth(p))}${standing(p, 40, 102, 40, 6)}
  <rect x="17" y="8" width="52" height="94" rx="14" fill="url(#s)"/><rect x="13" y="8" width="52" height="94" rx="14" fill="url(#h)"/>
  <path d="M43.5 24l-11 14h8l-3 11 11.5-15h-8z" fill="url(#w)"/><path d="M8 94h62l6 8a2 2 0 0 1-1.6 3H4a2 2 0 0 1-1.6-3z" fill="url(#s)"/>`,
  );

export const glow = () =>
  svg(
    60,
    60,
    `${defs(round('a', '', [0, p.warm, 0.9], [1, p.warm, 0]))}<circle cx="30" cy="30" r="30" fill="url(#a)"/>`,
  );

export const phone = () =>
  svg(
    60,
    110,
    `${defs(bodies(p) + warmth(p) + slope('g', [0, p.glass], [1, p.night]))}${standing(p, 30, 104, 30, 5)}
  <rect x="5" y="5" width="52" height="100" rx="11" fill="url(#s)"/><rect x="3" y="5" width="52" height="100" rx="11" fill="url(#h)"/><rect x="7.5" y="9.5" width="43" height="91" rx="7.5" fill="url(#g)"/>
  <circle cx="29" cy="48" r="13" fill="url(#w)"/><path d="M29 41v7M25.3 43.3a6 6 0 1 0 7.4 0" fill="none" stroke="#fff" stroke-width="2" stroke-linecap="round"/><path d="M19 76h20M23 84h12" stroke="#fff" stroke-width="3.6" stroke-linecap="round" opacity=".35"/>`,
  );

export const dot = () => svg(10, 10, `<circle cx="5" cy="5" r="4.5" fill="${p.accent}"/>`);
export const dust = () =>
  svg(
    14,
    8,
    `<ellipse cx="4" cy="5" rx="3.5" ry="2.6" fill="${p.deep}"/><circle cx="11" cy="3" r="2" fill="${p.side}"/>`,
  );

/** What the robot has picked up is emptied out of it. */
export const dustBox = () =>
  svg(
    60,
    40,
    `${defs(bodies(p) + warmth(p))}<rect x="4" y="9" width="52" height="29" rx="8" fill="url(#s)"/><rect x="2" y="9" width="52" height="29" rx="8" fill="url(#h)"/><rect x="17" y="2" width="22" height="12" rx="6" fill="url(#w)"/>`,
  );

export const sparkle = () =>
  svg(
    24,
    24,
    `${defs(warmth(p))}<path d="M12 1c1 6.5 4.5 10 11 11-6.5 1-10 4.5-11 11-1-6.5-4.5-10-11-11 6.5-1 10-4.5 11-11z" fill="url(#w)"/>`,
  );
