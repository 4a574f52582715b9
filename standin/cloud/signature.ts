import { hmac } from '@noble/hashes/hmac.js';
import { md5 } from '@noble/hashes/legacy.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import settings from 'build-settings';
import { account } from '../phoneSettings';
import type { CloudAnswer } from './cloud';

const passwords: Record<string, string> = {
  [`uuid\\${account.username}`]: account.password,
  [`default\\${settings.guestAccount}`]: settings.guestPassword,
};

const signedNames = ['apiver', 'client-ua', 'date', 'nonce', 'session-id', 'username'];
const tolerance = 5 * 60_000;

/** Says no to a request from a stranger, to one that was changed on its way, and to a clock that is wrong. */
export function refusalOf(path: string, body: string, headers: Headers, now: Date): CloudAnswer | undefined {
  const field = (name: string) => headers.get(`x-daz-${name}`);
  const user = field('username') ?? '';
  const password = passwords[user];
  if (password === undefined) return { status: 401, desc: `The cloud does not know the account "${user}"` };

  const text = [
    'POST',
    path,
    base64(md5(utf8ToBytes(body))),
    'application/json; charset=UTF-8',
    ...signedNames.filter(field).map((name) => `x-daz-${name}:${field(name)}`),
    '',
  ].join('\n');
  const key = bytesToHex(md5(utf8ToBytes(password)));
  if (field('signature') !== base64(hmac(sha256, utf8ToBytes(key), utf8ToBytes(text)))) {
    return { status: 401, desc: `The signature does not fit these lines:\n${text}` };
  }

  const date = now.toISOString().replace(/\.\d+/, '');
  if (Math.abs(Date.parse(field('date') ?? '') - now.getTime()) <= tolerance) return undefined;
  // Only device-side modules name a session, and they look for the date in the reply.
  if (field('session-id')) return { code: 11013, desc: 'The clock of the phone is wrong', date };
  return { status: 412, headers: { 'x-daz-date': date } };
}

const base64 = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
