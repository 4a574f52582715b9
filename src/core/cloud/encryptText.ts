import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import settings from 'build-settings';
import { toBase64 } from './base64';

/** Hides a text such as a device's password from everyone on its way to the cloud, which knows the seed. */
export function encryptText(text: string, seed: string) {
  if (!text) return '';
  const key = bytesToHex(md5(utf8ToBytes(seed.toUpperCase() + settings.encryptionKeySuffix)));
  const cipher = cbc(utf8ToBytes(key), utf8ToBytes(settings.encryptionVector));
  return toBase64(cipher.encrypt(utf8ToBytes(text)));
}
