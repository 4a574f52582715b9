/*
 * Draws a row of tabs that can scroll sideways. The caller owns the choice: a press only calls
 * `onChoose`, and the mark moves once `chosen` comes back changed. Each tab's layout event notes
 * where it starts, and the effect uses that to scroll the chosen one into view.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { colors } from '../colors';

/** Leads to the pages of one screen. */
export function Tabs<Name extends string>({
  tabs,
  chosen,
  onChoose,
  elementId,
  color = colors.theme,
}: {
  /** What each tab says, by its name. */
  tabs: Readonly<Partial<Record<Name, string>>>;
  chosen: Name;
  onChoose: (name: Name) => void;
  /** One for all, or one for each. */
  elementId?: string | ((name: Name) => string | undefined);
  /** Marks the chosen one. */
  color?: string;
}) {
  const scroller = useRef<ScrollView>(null);
  // A ref, since the positions are needed only when scrolling and a new one should not cause a
  // redraw.
  const starts = useRef<Partial<Record<Name, number>>>({});

  // In some languages not all fit beside each other.
  useEffect(() => {
    // Stopping 48 short keeps a piece of the tab before in sight: a tab that starts at 200 scrolls
    // to 152. One not yet measured counts as starting at 0.
    scroller.current?.scrollTo({ x: (starts.current[chosen] ?? 0) - 48 });
  }, [chosen]);

  // Tabs stand in the order of the record's keys, and a name that is left out gets no tab.
  return (
    <ScrollView
      ref={scroller}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.tabs}
      contentContainerStyle={styles.row}
    >
      {(Object.keys(tabs) as Name[]).map((name) => {
        const active = name === chosen;
        // The mark takes up its room under each tab and only gets its colour on the chosen one, so
        // choosing does not shift the text.
        return (
          <Touchable
            key={name}
            role="tab"
            aria-selected={active}
            // Going back and forth quickly is no double press.
            throttle={false}
            onPress={() => onChoose(name)}
            onLayout={({ nativeEvent }) => {
              starts.current[name] = nativeEvent.layout.x;
            }}
            elementId={typeof elementId === 'function' ? elementId(name) : elementId}
            style={styles.tab}
          >
            <Text size={14} bold={active} color={active ? colors.text : colors.tip}>
              {tabs[name]}
            </Text>
            <View style={[styles.mark, active && { backgroundColor: color }]} />
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The bar itself must not grow and take height from the page below it. The row and its tabs do
 * grow, so a few short ones share the full width.
 */
const styles = StyleSheet.create({
  tabs: { flexGrow: 0, flexShrink: 0, backgroundColor: colors.white },
  row: { flexGrow: 1, paddingHorizontal: 8 },
  tab: {
    flexGrow: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingHorizontal: 8,
  },
  mark: { width: 10, height: 3, borderRadius: 2 },
});
