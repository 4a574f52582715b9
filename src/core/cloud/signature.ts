import { hmac } from '@noble/hashes/hmac.js';
import { md5 } from '@noble/hashes/legacy.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { utcText } from '../language/dates';
import { toBase64 } from './base64';

const contentType = 'application/json; charset=UTF-8';

interface Unsigned {
  path: string;
  body: string;
  password: string | undefined;
  /** What the sender tells about itself, by the last part of the header's name. */
  sender: Record<string, string>;
  /** The cloud's own time, where the phone's clock was refused. */
  date?: string;
}

/** The headers by which the cloud knows who sends a request, and that it came as it was sent. */
export function signedHeaders({ path, body, password, sender, date }: Unsigned): Record<string, string> {
  const digest = toBase64(md5(utf8ToBytes(body)));
  const fields = Object.entries({ ...sender, date: date || utcText(new Date()), nonce: nonce() })
    .map(([name, value]) => [`x-daz-${name}`, value])
    .sort(([one], [other]) => (one < other ? -1 : 1));
  const lines = ['POST', path, digest, contentType, ...fields.map((field) => field.join(':'))];
  return {
    'Content-Type': contentType,
    'Content-MD5': digest,
    ...Object.fromEntries(fields),
    'x-daz-signature': signature(`${lines.join('\n')}\n`, password),
  };
}

function signature(text: string, password: string | undefined) {
  if (password === undefined) return '';
  const key = bytesToHex(md5(utf8ToBytes(password)));
  return toBase64(hmac(sha256, utf8ToBytes(key), utf8ToBytes(text)));
}

const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz123456789';

function nonce() {
  return Array.from({ length: 32 }, () => alphabet[Math.floor(Math.random() * alphabet.length)]).join('');
}
