import { type RefObject, useLayoutEffect } from 'react';
import type { Text } from 'react-native';

/** Fits a text into its place anew whenever it is drawn and whenever the place has another width. For browsers. */
export function useFitted(text: RefObject<Text | null>, adjust: (element: HTMLElement) => void) {
  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    const place = element.parentElement;
    let width = 0;
    const refit = () => {
      if (place?.clientWidth === width) return;
      width = place?.clientWidth ?? 0;
      adjust(element);
    };
    refit();
    const observer = new ResizeObserver(refit);
    if (place) observer.observe(place);
    return () => observer.disconnect();
  });
}

/** Measured as the browser does that cuts texts: to a fraction of a point. */
export function isTooWide(element: HTMLElement) {
  const words = document.createRange();
  words.selectNodeContents(element);
  return words.getBoundingClientRect().width > element.getBoundingClientRect().width;
}
