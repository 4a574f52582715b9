import { drawPicture } from '../cloud/pictures';

const served = /^https?:\/\/[\w.-]+\.standin\.test\//;

/** Plays the network for what a page shows as an image; such requests do not pass through `fetch`. */
export function servePictures({ HTMLImageElement, HTMLIFrameElement }: typeof globalThis) {
  const { prototype } = HTMLImageElement;
  const { set, get } = Object.getOwnPropertyDescriptor(prototype, 'src')!;
  Object.defineProperty(prototype, 'src', {
    get,
    set(address: string) {
      set!.call(this, answerTo(String(address)));
    },
  });
  answerAttribute(prototype, 'src', answerTo);
  // Rich text stands in a page of its own, which no code of this one reaches.
  answerAttribute(HTMLIFrameElement.prototype, 'srcdoc', (page) =>
    page.replace(/(<img[^>]*\ssrc=")([^"]+)/g, (_, tag, address) => tag + answerTo(address)),
  );
}

function answerTo(address: string) {
  if (!served.test(address)) return address;
  const picture = drawPicture(address);
  return picture ? `data:image/svg+xml,${encodeURIComponent(picture)}` : 'data:,';
}

function answerAttribute(prototype: Element, attribute: string, answer: (value: string) => string) {
  prototype.setAttribute = function (name, value) {
    Element.prototype.setAttribute.call(
      this,
      name,
      name.toLowerCase() === attribute ? answer(String(value)) : value,
    );
  };
}
