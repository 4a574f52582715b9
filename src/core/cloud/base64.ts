import { utf8ToBytes } from '@noble/hashes/utils.js';
import { withoutNulls } from './withoutNulls';

export function toBase64(bytes: Uint8Array) {
  return btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
}

export function encodeJson(value: unknown) {
  return toBase64(utf8ToBytes(JSON.stringify(value)));
}

/** Reads the JSON value that a Base64 text carries, without its nulls; fails when it carries none. */
export function decodeJson<T>(text: string): T {
  const escaped = Array.from(atob(text), (byte) => `%${byte.charCodeAt(0).toString(16).padStart(2, '0')}`);
  return withoutNulls(JSON.parse(decodeURIComponent(escaped.join(''))));
}
