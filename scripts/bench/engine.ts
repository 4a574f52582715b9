// What phones' engine has by itself and this older one lacks. There it takes no time to speak of, so it is quick here.

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const values = Array.from({ length: 128 }, (_, code) =>
  Math.max(letters.indexOf(String.fromCharCode(code)), 0),
);

Object.assign(globalThis, {
  TextEncoder: class {
    encode(text: string) {
      const coded = unescape(encodeURIComponent(text));
      const bytes = new Uint8Array(coded.length);
      for (let at = 0; at < bytes.length; at++) bytes[at] = coded.charCodeAt(at);
      return bytes;
    }
  },

  btoa(bytes: string) {
    let text = '';
    for (let at = 0; at < bytes.length; at += 3) {
      const three = (bytes.charCodeAt(at) << 16) | (bytes.charCodeAt(at + 1) << 8) | bytes.charCodeAt(at + 2);
      text +=
        letters[three >> 18] + letters[(three >> 12) & 63] + letters[(three >> 6) & 63] + letters[three & 63];
    }
    const missing = (3 - (bytes.length % 3)) % 3;
    return text.slice(0, text.length - missing) + '='.repeat(missing);
  },

  atob(text: string) {
    let bytes = '';
    for (let at = 0; at < text.length; at += 4) {
      const value = (next: number) => values[text.charCodeAt(at + next)];
      const three = (value(0) << 18) | (value(1) << 12) | (value(2) << 6) | value(3);
      bytes += String.fromCharCode(three >> 16, (three >> 8) & 255, three & 255);
    }
    return bytes.slice(0, bytes.length - (text.length - text.replace(/=+$/, '').length));
  },
});
