import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type LayoutRectangle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { readingLeftToRight } from './direction';
import { ink } from './glyphs';
import { glide } from './motion';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useTheme } from './theme';

export interface TabsProps<Name extends string> {
  /** What each tab says, by its name. */
  tabs: Readonly<Partial<Record<Name, string>>>;
  chosen: Name;
  onChoose: (name: Name) => void;
  /** One for all, or one for each. */
  elementId?: string | ((name: Name) => string | undefined);
  /** Marks the chosen one. */
  color?: string;
  /** The word's on the chosen one, and on the others. */
  textColor?: string;
  quietColor?: string;
  markWidth?: number;
  markStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** How far the pages are turned, counted in pages from 0: the mark follows the finger. */
  position?: Animated.Value;
}

/** Leads to the pages of one screen. */
export function Tabs<Name extends string>({
  tabs,
  chosen,
  onChoose,
  elementId,
  color,
  textColor,
  quietColor,
  markWidth = 16,
  markStyle,
  style,
  position,
}: TabsProps<Name>) {
  const theme = useTheme();
  const word = theme.dark ? undefined : ink;
  const scroller = useRef<ScrollView>(null);
  const names = Object.keys(tabs) as Name[];
  const [places, setPlaces] = useState<Partial<Record<Name, LayoutRectangle>>>({});

  // In some languages not all fit beside each other.
  const start = places[chosen]?.x ?? 0;
  useEffect(() => {
    scroller.current?.scrollTo({ x: start - 48 });
  }, [start]);

  return (
    <ScrollView
      ref={scroller}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[styles.tabs, { backgroundColor: theme.surface }, style]}
      contentContainerStyle={styles.row}
    >
      {names.map((name) => {
        const active = name === chosen;
        return (
          <Touchable
            key={name}
            role="tab"
            aria-selected={active}
            // Going back and forth quickly is no double press.
            throttle={false}
            onPress={() => onChoose(name)}
            onLayout={({ nativeEvent }) => {
              const { layout } = nativeEvent;
              setPlaces((known) => ({ ...known, [name]: layout }));
            }}
            elementId={typeof elementId === 'function' ? elementId(name) : elementId}
            style={styles.tab}
          >
            <Text
              size={14}
              bold={active}
              color={(active ? textColor : quietColor) ?? word}
              style={!active && !quietColor && styles.quiet}
            >
              {tabs[name]}
            </Text>
          </Touchable>
        );
      })}
      <Mark
        middles={names.map((name) => {
          const { x = 0, width = 0 } = places[name] ?? {};
          return x + width / 2;
        })}
        at={names.indexOf(chosen)}
        position={position}
        width={markWidth}
        style={[{ backgroundColor: color ?? theme.primary }, markStyle]}
      />
    </ScrollView>
  );
}

interface MarkProps {
  /** The middle of each tab. */
  middles: readonly number[];
  at: number;
  position?: Animated.Value;
  width: number;
  style: StyleProp<ViewStyle>;
}

/** Glides from tab to tab, and is longer on its way. */
function Mark({ middles, at, position, width, style }: MarkProps) {
  const [own] = useState(() => new Animated.Value(at));
  useEffect(() => {
    if (!position) glide(own, at).start();
  }, [own, position, at]);

  // Until the tabs have their places, it has none either.
  if (middles.includes(0)) return null;
  const way = position ?? own;
  const ends = middles.length === 1 ? [...middles, ...middles] : middles;
  const stops = ends.flatMap((_, index) => (index ? [index - 0.5, index] : [index]));
  return (
    <View pointerEvents="none" style={styles.way}>
      {/* Places are counted from the left in every language. */}
      <View {...readingLeftToRight}>
        <Animated.View
          style={[
            styles.mark,
            style,
            {
              width,
              transform: [
                {
                  translateX: way.interpolate({
                    inputRange: ends.map((_, index) => index),
                    outputRange: ends.map((middle) => middle - width / 2),
                  }),
                },
                {
                  scaleX: way.interpolate({
                    inputRange: stops,
                    outputRange: stops.map((stop) => (Number.isInteger(stop) ? 1 : 3)),
                  }),
                },
              ],
            },
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexGrow: 0, flexShrink: 0 },
  row: { flexGrow: 1, paddingHorizontal: 8 },
  tab: {
    flexGrow: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 9,
  },
  quiet: { opacity: 0.7 },
  way: { position: 'absolute', start: 0, end: 0, bottom: 3 },
  mark: { height: 3, borderRadius: 2 },
});
