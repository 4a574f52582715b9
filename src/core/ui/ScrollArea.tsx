import { useRef } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Platform,
  type ScrollView,
  type ScrollViewProps,
  StyleSheet,
} from 'react-native';
import { ScrollerContext, useScroller } from './scroller';

export interface ScrollAreaProps extends ScrollViewProps {
  /** Follows how far the content is scrolled. */
  scrolled?: Animated.Value;
  /** How far below the window's top the area begins. */
  top?: number;
}

/** Scrolls a page's content, and keeps the field that is typed in above the keyboard. */
export function ScrollArea({ scrolled, top = 0, onScroll, children, ...rest }: ScrollAreaProps) {
  const view = useRef<ScrollView>(null);
  const { scroller, seen, scrollEnabled } = useScroller((y) =>
    view.current?.scrollTo({ y, animated: false }),
  );
  const follow: ScrollAreaProps['onScroll'] = (event) => {
    seen.onScroll(event);
    onScroll?.(event);
  };
  return (
    <KeyboardAvoidingView
      enabled={Platform.OS === 'android'}
      behavior="padding"
      keyboardVerticalOffset={top}
      style={styles.area}
    >
      <Animated.ScrollView
        ref={view}
        {...seen}
        scrollEnabled={scrollEnabled}
        automaticallyAdjustKeyboardInsets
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
        <ScrollerContext.Provider value={scroller}>{children}</ScrollerContext.Provider>
      </Animated.ScrollView>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
