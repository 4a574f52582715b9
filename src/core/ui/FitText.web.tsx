import { useLayoutEffect, useRef } from 'react';
import type { Text as PlatformText } from 'react-native';
import type { FitTextProps } from './FitText';
import { Text } from './Text';

/** A browser does not fit texts by itself: this measures, and takes off half a point until nothing is cut. */
export function FitText({ lines = 1, size = 18, smallest = Math.min(size, 11), ...rest }: FitTextProps) {
  const text = useRef<PlatformText>(null);
  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    // A word that may break never seems too long.
    element.style.overflowWrap = 'normal';
    element.style.fontSize = `${size}px`;
    for (let current = size; current > smallest && isCut(element); current -= 0.5) {
      element.style.fontSize = `${current - 0.5}px`;
    }
  });
  return <Text {...rest} ref={text} size={size} numberOfLines={lines} />;
}

/** Its width is measured as the browser does that cuts texts: to a fraction of a point. */
function isCut(element: HTMLElement) {
  const words = document.createRange();
  words.selectNodeContents(element);
  const isTooWide = words.getBoundingClientRect().width > element.getBoundingClientRect().width;
  return isTooWide || element.scrollHeight > element.clientHeight + 1;
}
