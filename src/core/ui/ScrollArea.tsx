import { useEffect, useRef } from 'react';
import {
  Keyboard,
  Platform,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  TextInput,
  View,
} from 'react-native';
import { ScrollerContext, useScroller } from './scroller';

/** Scrolls a page's content, and keeps the field in sight that is typed in. */
export function ScrollArea({ onScroll, contentContainerStyle, ...rest }: ScrollViewProps) {
  const view = useRef<ScrollView>(null);
  const { scroller, props, area } = useScroller(
    (y) => view.current?.scrollTo({ y, animated: false }),
    onScroll,
  );

  useEffect(() => {
    // Android looks after the field itself once the keyboard has made the area smaller.
    if (Platform.OS !== 'ios') return;
    const shown = Keyboard.addListener('keyboardDidShow', () => {
      const field = TextInput.State.currentlyFocusedInput();
      if (field) scroller.show(field);
    });
    return () => shown.remove();
  }, [scroller]);

  return (
    <View ref={area} style={styles.area}>
      <ScrollerContext.Provider value={scroller}>
        <ScrollView
          ref={view}
          {...props}
          keyboardShouldPersistTaps="handled"
          {...rest}
          contentContainerStyle={[styles.content, contentContainerStyle]}
        />
      </ScrollerContext.Provider>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  // What stands in the middle has all the room that there is.
  content: { flexGrow: 1 },
});
