// Written by `npm run artwork` from the drawings in artwork/.
const light = {
  shine: '#ffffff',
  body: '#e9ecf2',
  side: '#c6cdd9',
  deep: '#aab2c1',
  leaf: '#5fa48d',
  leafLight: '#86c2ab',
  shadow: '#1c2536',
  shadowStrength: '0.2',
  paper: '#ffffff',
  paperEdge: '#e4e7ee',
  back: '#e6e9f0',
  hint: '#c3cad6',
};

const dark = {
  shine: '#f4f6fa',
  body: '#d9dde6',
  side: '#a7afbe',
  deep: '#7d8698',
  leaf: '#4f8d78',
  leafLight: '#71ac96',
  shadow: '#000000',
  shadowStrength: '0.55',
  paper: '#34373e',
  paperEdge: '#454952',
  back: '#292b31',
  hint: '#6b7280',
};

type Paint = typeof light;

const scenes = {
  empty: (p: Paint) =>
    `<svg viewBox="0 0 160 120"><defs><radialGradient id="f"><stop offset="0" stop-color="${p.shadow}"/><stop offset="0.55" stop-color="${p.shadow}" stop-opacity="0.45"/><stop offset="1" stop-color="${p.shadow}" stop-opacity="0"/></radialGradient><linearGradient id="w" x1=".15" y1="0" x2=".8" y2="1"><stop offset="0" stop-color="#ffc163"/><stop offset="0.5" stop-color="#f18d00"/></linearGradient><linearGradient id="o"><stop offset="0" stop-color="#ffc163"/><stop offset="0.45" stop-color="#f18d00"/><stop offset="1" stop-color="#c96f00"/></linearGradient></defs><ellipse cx="82" cy="107" rx="60" ry="7" fill="url(#f)" opacity="${p.shadowStrength}"/><rect x="33" y="27" width="68" height="74" rx="11" fill="${p.back}" transform="rotate(-8 67 64)"/><rect x="44" y="19" width="70" height="84" rx="11" fill="${p.paper}" stroke="${p.paperEdge}"/><g fill="none" stroke="${p.hint}" stroke-width="2" stroke-linecap="round" stroke-dasharray=".1 4"><g opacity="1"><circle cx="59" cy="43" r="5.5"/><path d="M71 40.5h26M71 46.5h15"/></g><g opacity="0.75"><circle cx="59" cy="64" r="5.5"/><path d="M71 61.5h26M71 67.5h15"/></g><g opacity="0.45"><circle cx="59" cy="85" r="5.5"/><path d="M71 82.5h26M71 88.5h15"/></g></g><rect x="64" y="13" width="30" height="12" rx="6" fill="url(#w)"/><circle cx="79" cy="19" r="2" fill="#fff" opacity=".9"/><path d="M125 84c-9-4-13-13-10-23 8 4 12 13 10 23z" fill="${p.leaf}"/><path d="M126 84c-2-11 2-21 10-27 4 10 0 21-10 27z" fill="${p.leafLight}"/><path d="M127 85c3-7 9-11 17-11-2 7-9 12-17 11z" fill="${p.leaf}"/><path d="M114 84h24l-2.6 17.5c-.3 2.2-2.2 3.8-4.4 3.8h-10c-2.2 0-4.1-1.6-4.4-3.8z" fill="url(#o)"/><rect x="112" y="81.5" width="28" height="6" rx="3" fill="url(#w)"/></svg>`,
  offline: (p: Paint) =>
    `<svg viewBox="0 0 160 120"><defs><radialGradient id="f"><stop offset="0" stop-color="${p.shadow}"/><stop offset="0.55" stop-color="${p.shadow}" stop-opacity="0.45"/><stop offset="1" stop-color="${p.shadow}" stop-opacity="0"/></radialGradient><linearGradient id="s"><stop offset="0" stop-color="${p.side}"/><stop offset="0.35" stop-color="${p.body}"/><stop offset="1" stop-color="${p.deep}"/></linearGradient><linearGradient id="h" x1=".15" y1="0" x2=".8" y2="1"><stop offset="0" stop-color="${p.shine}"/><stop offset="0.55" stop-color="${p.body}"/><stop offset="1" stop-color="${p.side}"/></linearGradient><linearGradient id="o"><stop offset="0" stop-color="#ffc163"/><stop offset="0.45" stop-color="#f18d00"/><stop offset="1" stop-color="#c96f00"/></linearGradient></defs><ellipse cx="80" cy="106" rx="64" ry="7" fill="url(#f)" opacity="${p.shadowStrength}"/><path d="M54 49a17 17 0 0 1 24 0M44 38a32 32 0 0 1 44 0M34 27a46 46 0 0 1 64 0" fill="none" stroke="${p.hint}" stroke-width="3.4" stroke-linecap="round" stroke-dasharray=".1 6.8"/><path d="M33 78l-5-28c-.5-3 3.5-4 4.5-1L41 78zM99 78l5-28c.5-3-3.5-4-4.5-1L91 78z" fill="url(#s)"/><path d="M108 97c12 0 8-14 17-14h3" fill="none" stroke="${p.deep}" stroke-width="3.4" stroke-linecap="round"/><rect x="23" y="73" width="86" height="32" rx="13" fill="url(#h)"/><path d="M40 89h26" stroke="${p.side}" stroke-width="4" stroke-linecap="round"/><circle cx="84" cy="89" r="2.6" fill="${p.side}"/><circle cx="94" cy="89" r="2.6" fill="#f18d00"/><path d="M141 79h9M141 88h9" stroke="${p.deep}" stroke-width="3" stroke-linecap="round"/><path d="M127 83.5c0-7 4-11 11-11h2c2 0 3 1 3 3v16c0 2-1 3-3 3h-2c-7 0-11-4-11-11z" fill="url(#o)"/></svg>`,
};

export type SceneName = keyof typeof scenes;

export const sceneXml = (name: SceneName, isDark: boolean) => scenes[name](isDark ? dark : light);
