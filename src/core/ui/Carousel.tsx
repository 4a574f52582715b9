import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type Animated, ScrollView, StyleSheet, View } from 'react-native';
import { isRightToLeft } from '../language/texts';
import { reading, readingLeftToRight } from './direction';
import { PageDots } from './PageDots';
import { snapItem, snapping } from './snap';
import { useSettled } from './useSettled';

export interface CarouselTurner {
  turnTo: (index: number) => void;
}

interface CarouselProps<Page> {
  ref?: Ref<CarouselTurner>;
  data: readonly Page[];
  renderItem: (page: Page, index: number) => ReactNode;
  width: number;
  first?: number;
  /** Told the page that comes to rest in the middle. */
  onChange?: (index: number) => void;
  /** Follows how far the pages are turned, counted in pages from 0. */
  position?: Animated.Value;
  noDots?: boolean;
  /** Drawn under the pages, for the one in sight. It can turn to another. */
  children?: (shown: number, turnTo: (index: number) => void) => ReactNode;
}

/** Pages beside each other, one in sight, and a dot for each. A tap on a dot turns to its page. */
export function Carousel<Page>({
  ref,
  data,
  renderItem,
  width,
  first = 0,
  onChange,
  position,
  noDots = false,
  children,
}: CarouselProps<Page>) {
  const scroller = useRef<ScrollView>(null);
  /** How wide the pages were when they were last put in their place. */
  const placed = useRef(0);
  const [shown, setShown] = useState(first);
  const settle = useSettled((index: number) => onChange?.(index));
  // Scrollers count from the left. Where the pages begin at the right, the whole carousel is turned over, and each
  // page back again.
  const turned = isRightToLeft() && styles.turned;
  const turnTo = (index: number, animated = true) => {
    scroller.current?.scrollTo({ x: index * width, animated });
  };
  useImperativeHandle(ref, () => ({ turnTo }));
  return (
    <View style={[{ width }, turned]}>
      <View {...readingLeftToRight}>
        <ScrollView
          ref={scroller}
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onLayout={() => {
            if (placed.current !== width) turnTo(shown, false);
            placed.current = width;
          }}
          onScroll={({ nativeEvent }) => {
            // A phone that is unfolded or turned moves the pages before it says so.
            if (placed.current !== width) return;
            const way = nativeEvent.contentOffset.x / width;
            position?.setValue(way);
            const index = Math.round(way);
            if (index === shown) return;
            setShown(index);
            settle(index);
          }}
          {...snapping(width)}
        >
          {data.map((page, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place
            <View key={index} style={[{ width }, turned, snapItem]} aria-hidden={index !== shown}>
              <View {...reading(styles.page)}>{renderItem(page, index)}</View>
            </View>
          ))}
        </ScrollView>
        {!noDots && data.length > 1 && <PageDots count={data.length} shown={shown} onPress={turnTo} />}
      </View>
      {children && <View style={turned}>{children(shown, turnTo)}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  turned: { transform: [{ scaleX: -1 }] },
  // As high as what is on it: with "flex", phones give it no height at all in a dialog.
  page: { flexGrow: 1, flexShrink: 1 },
});
