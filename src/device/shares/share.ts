import type { GlyphName } from '../../core/ui/glyphs';
import type { PictureName } from '../../pictures/names';

/** Somebody who has access to a device, or is invited to it. */
export interface Share {
  /** Missing, with `accountHash` in its place, where nobody has opened the account yet. */
  userId?: string | number;
  accountHash?: string;
  account: string;
  accountStatus: 'registered' | 'unregistered' | 'waiting';
  /** The rights, by identifier, joined by commas. */
  functions?: string;
}

/** Who was invited and then came by a code stands in two rows. */
export const rowOf = ({ userId, accountHash, accountStatus }: Share) =>
  [userId, accountHash, accountStatus].join();

/** With whom a device is shared, and how far that can go. */
export interface Shares {
  shareInfos?: Share[];
  vasShareMaxCount?: number | string;
  /** From this position on, people have access only thanks to a plan. */
  vasFreeShareCount?: number | string;
}

/** An address, or a name in the module's catalogue of pictures, with the glyph that stands in for it. */
export interface Picture {
  uri?: string;
  name?: PictureName;
  glyph: GlyphName;
}

/** Something that others may do with a device. */
export interface Right {
  id: string;
  name: string;
  about: string;
  picture: Picture;
  /** Part of every share. */
  fixed: boolean;
}
