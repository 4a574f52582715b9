import { type ReactNode, type Ref, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { BarTitle } from './BarTitle';
import { useIsHeld } from './heldPages';
import { ScrollArea } from './ScrollArea';
import { Scrolled } from './scroller';
import { useTheme } from './theme';
import { headerHeight, useWindow } from './window';

export interface PageFrameProps {
  header?: ReactNode;
  /** Appears in the header once the page's own title has scrolled away; behind a floating one in a bar of its own. */
  fadingTitle?: ReactNode;
  /** The header lies over the page, so that scrolling content begins below it. */
  headerFloats?: boolean;
  color?: string;
  /** Lies behind the page. */
  background?: ReactNode;
  /** Takes the content's place: a sign that it is loading, failed or empty. */
  status?: ReactNode;
  /** The content scrolls by itself, or not at all. */
  noScroll?: boolean;
  scrollViewProps?: ScrollViewProps & { ref?: Ref<ScrollView> };
  /** Stays at the bottom of the page, or above the keyboard, while the content scrolls. */
  foot?: ReactNode;
  /** Lies over everything of the page. */
  over?: ReactNode;
  /** Whatever one of its controls is doing, the others can be used. */
  neverHeld?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What every page is put together from. */
export function PageFrame({
  header,
  fadingTitle,
  headerFloats = false,
  color,
  background,
  status,
  noScroll = false,
  scrollViewProps,
  foot,
  over,
  neverHeld = false,
  style,
  children,
}: PageFrameProps) {
  const isHeld = useIsHeld() && !neverHeld;
  const theme = useTheme();
  const { top } = useWindow();
  const [scrolled] = useState(() => new Animated.Value(0));
  const inset = headerFloats && { paddingTop: top + headerHeight };
  const title = fadingTitle && <FadingTitle title={fadingTitle} scrolled={scrolled} floats={headerFloats} />;
  return (
    <View style={[styles.page, { backgroundColor: color ?? theme.page }, style]}>
      {background && (
        <View pointerEvents="none" style={styles.background}>
          {background}
        </View>
      )}
      {headerFloats && title}
      {header}
      {!headerFloats && title}
      <KeyboardAvoidingView behavior="padding" pointerEvents={isHeld ? 'none' : 'auto'} style={styles.page}>
        {status && <View style={[styles.page, inset]}>{status}</View>}
        <Scrolled.Provider value={scrolled}>
          {!status && noScroll && children}
          {!status && !noScroll && (
            <ScrollArea
              {...scrollViewProps}
              contentContainerStyle={[inset, scrollViewProps?.contentContainerStyle]}
            >
              {children}
            </ScrollArea>
          )}
        </Scrolled.Provider>
        {!status && foot}
      </KeyboardAvoidingView>
      {over}
    </View>
  );
}

interface FadingTitleProps {
  title: ReactNode;
  scrolled: Animated.Value;
  floats: boolean;
}

function FadingTitle({ title, scrolled, floats }: FadingTitleProps) {
  const theme = useTheme();
  const { top } = useWindow();
  const fade = (from: number, to: number) =>
    scrolled.interpolate({ inputRange: [from, to], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <View pointerEvents="none" style={[styles.fadingTitle, { height: headerHeight + top, paddingTop: top }]}>
      {floats && (
        <Animated.View
          style={[StyleSheet.absoluteFill, { backgroundColor: theme.surface, opacity: fade(0, 12) }]}
        />
      )}
      <Animated.View style={{ opacity: fade(24, 44) }}>
        {typeof title === 'string' ? <BarTitle align="center">{title}</BarTitle> : title}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  background: { position: 'absolute', top: 0, start: 0, end: 0 },
  fadingTitle: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    justifyContent: 'center',
    paddingHorizontal: 56,
    zIndex: 1,
  },
});
