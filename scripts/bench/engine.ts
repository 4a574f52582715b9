// What phones' engine has by itself, and this older one lacks.

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const values = new Map(Array.from(letters, (letter, value) => [letter, value]));

Object.assign(globalThis, {
  TextEncoder: class {
    encode(text: string) {
      const bytes = unescape(encodeURIComponent(text));
      return Uint8Array.from(bytes, (byte) => byte.charCodeAt(0));
    }
  },

  btoa(bytes: string) {
    let text = '';
    for (let at = 0; at < bytes.length; at += 3) {
      const three = [0, 1, 2].reduce((sum, next) => sum * 256 + (bytes.charCodeAt(at + next) || 0), 0);
      text += [18, 12, 6, 0].map((shift) => letters[(three >> shift) & 63]).join('');
    }
    const missing = (3 - (bytes.length % 3)) % 3;
    return text.slice(0, text.length - missing) + '='.repeat(missing);
  },

  atob(text: string) {
    const bytes: number[] = [];
    for (let at = 0; at < text.length; at += 4) {
      const three = [0, 1, 2, 3].reduce((sum, next) => sum * 64 + (values.get(text[at + next]) ?? 0), 0);
      bytes.push(three >> 16, (three >> 8) & 255, three & 255);
    }
    bytes.length -= text.length - text.replace(/=+$/, '').length;
    return String.fromCharCode(...bytes);
  },
});
