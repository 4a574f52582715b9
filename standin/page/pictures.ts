import { drawPicture } from '../cloud/pictures';

/** Pictures of the stand-in's servers, and those that the host app itself would serve. */
const served = /^https?:\/\/[\w.-]+\.standin\.test\/|^\/webfrontstatic\//;

/** Plays the network for what a page shows as an image; such requests do not pass through `fetch`. */
export function servePictures({ HTMLImageElement }: typeof globalThis) {
  const { prototype } = HTMLImageElement;
  const { set, get } = Object.getOwnPropertyDescriptor(prototype, 'src')!;
  const answer = (address: string) => {
    if (!served.test(address)) return address;
    const picture = drawPicture(address);
    return picture ? `data:image/svg+xml,${encodeURIComponent(picture)}` : 'data:,';
  };

  Object.defineProperty(prototype, 'src', {
    get,
    set(address: string) {
      set!.call(this, answer(String(address)));
    },
  });
  prototype.setAttribute = function (name, value) {
    Element.prototype.setAttribute.call(this, name, name === 'src' ? answer(String(value)) : value);
  };
}
