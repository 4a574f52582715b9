import { bodies, defs, down, type Paint, slope, square } from './paint';

const shoulders = 'M60 71c27 0 44 15 48 49H12c4-34 21-49 48-49z';

/** Stands for everybody who has no picture. Round frames cut it off below the shoulders. */
export const person = (p: Paint) =>
  square(`${defs(bodies(p) + slope('w', [0, p.warm], [0.45, p.accent], [1, '#d97a00']) + slope('k', [0, p.shine], [0.4, p.body], [1, p.deep]))}
  <path d="M60 74c25 0 41 15 45 46H15c4-31 20-46 45-46z" fill="url(#w)"/>
  <path d="M41 78.5c4 8 10 11.5 19 11.5s15-3.5 19-11.5c-6-3-12-4.5-19-4.5s-13 1.5-19 4.5z" fill="#000" opacity=".12"/>
  <circle cx="60" cy="49" r="25" fill="url(#k)"/><path d="M41 46c1-10 7-16 16-18-5 5-8 11-8.5 19-3 .3-5.5 0-7.5-1z" fill="#fff" opacity=".8"/>`);

interface Looks {
  skin: string;
  hair: string;
  shirt: string;
  ground: string;
  long?: boolean;
}

/** A photograph that somebody has given to an account. */
const portrait = ({ skin, hair, shirt, ground, long = false }: Looks) =>
  square(`${defs(down('h', [0, '#fff', 0.25], [1, '#000', 0.12]))}
  <path d="M0 0h120v120H0z" fill="${ground}"/>${long ? `<path d="M60 18c20 0 29 13 29 31v34c0 6-4 8-9 8H40c-5 0-9-2-9-8V49c0-18 9-31 29-31z" fill="${hair}"/>` : ''}
  <path d="${shoulders}" fill="${shirt}"/><path d="${shoulders}" fill="url(#h)"/>
  <path d="M51 58h18v15c0 5-4 8-9 8s-9-3-9-8z" fill="${skin}"/><path d="M51 62h18v4c-5 5-13 5-18 0z" fill="#000" opacity=".12"/>
  <circle cx="60" cy="46" r="20" fill="${skin}"/>
  <path d="M39 47c-2-18 7-28 22-28 14 0 22 10 20 28-4-3-7-8-8-13-8 5-18 6-26 4-2 4-5 7-8 9z" fill="${hair}"/>
  <path d="M53 53c4 4 10 4 14 0" fill="none" stroke="#000" stroke-opacity=".35" stroke-width="2" stroke-linecap="round"/><path d="M52 45v.1M68 45v.1" stroke="#000" stroke-opacity=".6" stroke-width="3.6" stroke-linecap="round"/>`);

export const anna = () =>
  portrait({ skin: '#f2c6a5', hair: '#a4572a', shirt: '#5fa48d', ground: '#ffe3b3', long: true });
export const ben = () => portrait({ skin: '#c98f66', hair: '#2b2320', shirt: '#f18d00', ground: '#dbe2f4' });
