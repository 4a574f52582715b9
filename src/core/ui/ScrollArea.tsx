import { Animated, KeyboardAvoidingView, Platform, type ScrollViewProps, StyleSheet } from 'react-native';

export interface ScrollAreaProps extends ScrollViewProps {
  /** Follows how far the content is scrolled. */
  scrolled?: Animated.Value;
  /** How far below the window's top the area begins. */
  top?: number;
}

/** Scrolls a page's content, and keeps the field that is typed in above the keyboard. */
export function ScrollArea({ scrolled, top = 0, onScroll, ...rest }: ScrollAreaProps) {
  return (
    <KeyboardAvoidingView
      enabled={Platform.OS === 'android'}
      behavior="padding"
      keyboardVerticalOffset={top}
      style={styles.area}
    >
      <Animated.ScrollView
        automaticallyAdjustKeyboardInsets
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={
          scrolled
            ? Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
                useNativeDriver: false,
                listener: onScroll,
              })
            : onScroll
        }
        {...rest}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ area: { flex: 1 } });
