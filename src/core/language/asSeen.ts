/** They join letters, part words or turn the reading direction, as around a number from an iPhone's contacts. */
const unseen = /[\u00AD\u061C\u200B-\u200F\u202A-\u202E\u2060-\u2069\uFEFF]/g;

/** A text that was pasted, without what nobody sees of it. */
export const asSeen = (text: string) => text.replace(unseen, '');
