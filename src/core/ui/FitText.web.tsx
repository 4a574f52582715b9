import { useLayoutEffect, useRef } from 'react';
import type { Text as PlatformText } from 'react-native';
import type { FitTextProps } from './FitText';
import { Text } from './Text';

/** A browser does not fit texts by itself: this measures, and takes off half a point until nothing is cut. */
export function FitText({ lines = 1, size = 18, smallest = Math.min(size, 11), ...rest }: FitTextProps) {
  const text = useRef<PlatformText>(null);

  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement;
    let width = 0;
    const shrink = () => {
      if (element.parentElement?.clientWidth === width) return;
      width = element.parentElement?.clientWidth ?? 0;
      let current = size;
      element.style.fontSize = `${current}px`;
      while (current > smallest && isCut(element)) {
        current -= 0.5;
        element.style.fontSize = `${current}px`;
      }
    };
    shrink();
    const observer = new ResizeObserver(shrink);
    if (element.parentElement) observer.observe(element.parentElement);
    return () => observer.disconnect();
  });

  return <Text {...rest} ref={text} size={size} numberOfLines={lines} />;
}

const isCut = ({ scrollWidth, clientWidth, scrollHeight, clientHeight }: HTMLElement) =>
  scrollWidth > clientWidth || scrollHeight > clientHeight + 1;
