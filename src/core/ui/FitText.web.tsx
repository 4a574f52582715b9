import { useRef } from 'react';
import type { Text as PlatformText } from 'react-native';
import type { FitTextProps } from './FitText';
import { Text } from './Text';
import { isTooWide, useFitted } from './useFitted';

/** A browser does not fit texts by itself: this measures, and takes off half a point until nothing is cut. */
export function FitText({ lines = 1, size = 18, smallest = Math.min(size, 11), ...rest }: FitTextProps) {
  const text = useRef<PlatformText>(null);
  useFitted(text, (element) => {
    let current = size;
    // A word that may break never seems too long.
    element.style.overflowWrap = 'normal';
    element.style.fontSize = `${current}px`;
    while (current > smallest && isCut(element)) {
      current -= 0.5;
      element.style.fontSize = `${current}px`;
    }
  });
  return <Text {...rest} ref={text} size={size} numberOfLines={lines} />;
}

const isCut = (element: HTMLElement) => isTooWide(element) || element.scrollHeight > element.clientHeight + 1;
