import { useEffect, useRef } from 'react';
import {
  Animated,
  Keyboard,
  Platform,
  type ScrollView,
  type ScrollViewProps,
  StyleSheet,
  TextInput,
  View,
} from 'react-native';
import { ScrollerContext, useScroller } from './scroller';

export interface ScrollAreaProps extends ScrollViewProps {
  /** Follows how far the content is scrolled. */
  scrolled?: Animated.Value;
}

/** Scrolls a page's content, and keeps the field in sight that is typed in. */
export function ScrollArea({ scrolled, onScroll, children, ...rest }: ScrollAreaProps) {
  const area = useRef<View>(null);
  const view = useRef<ScrollView>(null);
  const { scroller, seen, scrollEnabled, reveal } = useScroller((y) =>
    view.current?.scrollTo({ y, animated: false }),
  );

  useEffect(() => {
    // Android looks after the field itself once the keyboard has made the area smaller.
    if (Platform.OS !== 'ios') return;
    const shown = Keyboard.addListener('keyboardDidShow', () => {
      const field = TextInput.State.currentlyFocusedInput();
      area.current?.measureInWindow((_x, start) =>
        field?.measureInWindow((_x, y, _width, height) => reveal(y - start, height)),
      );
    });
    return () => shown.remove();
  }, [reveal]);

  const follow: ScrollAreaProps['onScroll'] = (event) => {
    seen.onScroll(event);
    onScroll?.(event);
  };
  return (
    <View ref={area} style={styles.area}>
      <ScrollerContext.Provider value={scroller}>
        <Animated.ScrollView
          ref={view}
          {...seen}
          scrollEnabled={scrollEnabled}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          scrollEventThrottle={16}
          onScroll={
            scrolled
              ? Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
                  useNativeDriver: false,
                  listener: follow,
                })
              : follow
          }
          {...rest}
        >
          {children}
        </Animated.ScrollView>
      </ScrollerContext.Provider>
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
