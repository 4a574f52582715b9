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
import { useTexts } from '../language/commonTexts';
import { lackOf, type Shown } from '../screen/useLoad';
import { BarTitle } from './BarTitle';
import { EmptyView } from './EmptyView';
import { HeaderBar, type HeaderBarProps } from './HeaderBar';
import { useIsHeld } from './heldPages';
import { LoadingOverlay } from './LoadingOverlay';
import { PageTitle } from './PageTitle';
import { ScrollArea } from './ScrollArea';
import { Scrolled } from './scroller';
import { useTheme } from './theme';
import { headerHeight, useWindow } from './window';

export interface PageFrameProps {
  /**
   * What the page is about, in large letters on top of it, also while there is nothing else to see. Once it has scrolled
   * away, it stands in the header, unless `titleFadesIn` is false: a whole sentence is too long for that.
   */
  title?: string;
  note?: string;
  /** Follows the words of the title. */
  mark?: ReactNode;
  header?: HeaderBarProps;
  /** The page has a way back of its own, and all the room below the phone's own bar. */
  noHeader?: boolean;
  /** The header's title appears once the content has scrolled under it; a floating one then gets a ground, too. */
  titleFadesIn?: boolean;
  color?: string;
  /** Lies behind the page. */
  background?: ReactNode;
  /** Where it failed before it was there, the page says why. What is there stays when it can't be read again. */
  shows?: Shown;
  /** Takes the content's place where that has failed. */
  failure?: ReactNode;
  /** Stands in the middle of the page in place of its content. */
  sign?: ReactNode;
  empty?: boolean;
  /** The content is shown, but cannot be used before something has ended. */
  veiled?: boolean;
  /** The content scrolls by itself, and takes a `PageTitle` of its own along, or it doesn't scroll at all. */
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
  title,
  note,
  mark,
  header,
  noHeader = false,
  titleFadesIn = title !== undefined,
  color,
  background,
  shows,
  failure,
  sign,
  empty = false,
  veiled = false,
  noScroll = false,
  scrollViewProps,
  foot,
  over,
  neverHeld = false,
  style,
  children,
}: PageFrameProps) {
  const t = useTexts();
  const isHeld = useIsHeld() && !neverHeld;
  const theme = useTheme();
  const { top } = useWindow();
  const [scrolled] = useState(() => new Animated.Value(0));
  const { floating = false, ...bar } = { title: titleFadesIn ? title : undefined, ...header };
  const inset = floating && { paddingTop: top + headerHeight };
  const ground = titleFadesIn && !floating ? (color ?? theme.page) : undefined;
  const fadingTitle = titleFadesIn && !noHeader && bar.title && (
    <FadingTitle title={bar.title} align={bar.titleAlign} scrolled={scrolled} floats={floating} />
  );
  const instead = status();
  return (
    <View style={[styles.page, { backgroundColor: color ?? theme.page }, style]}>
      {background && (
        <View pointerEvents="none" style={styles.background}>
          {background}
        </View>
      )}
      {floating && fadingTitle}
      {noHeader ? (
        <View style={{ height: top }} />
      ) : (
        <HeaderBar background={ground} floating={floating} {...bar} title={titleFadesIn ? '' : bar.title} />
      )}
      {!floating && fadingTitle}
      <KeyboardAvoidingView behavior="padding" pointerEvents={isHeld ? 'none' : 'auto'} style={styles.page}>
        <Scrolled.Provider value={scrolled}>
          {instead && (
            <ScrollArea contentContainerStyle={inset}>
              {title && <PageTitle>{title}</PageTitle>}
              {instead}
            </ScrollArea>
          )}
          {!instead && noScroll && children}
          {!instead && !noScroll && (
            <ScrollArea
              {...scrollViewProps}
              contentContainerStyle={[inset, scrollViewProps?.contentContainerStyle]}
            >
              {title && (
                <PageTitle note={note} mark={mark}>
                  {title}
                </PageTitle>
              )}
              {children}
            </ScrollArea>
          )}
        </Scrolled.Provider>
        {!instead && foot}
      </KeyboardAvoidingView>
      {veiled && <LoadingOverlay />}
      {over}
    </View>
  );

  function status() {
    if (lackOf(shows) === 'failed') return failure;
    if (sign) return <View style={styles.middle}>{sign}</View>;
    if (!empty) return undefined;
    const retry = shows && t('common_tap_to_retry');
    return <EmptyView title={t('common_no_data')} message={retry} onPress={shows?.reload} />;
  }
}

interface FadingTitleProps {
  title: ReactNode;
  align: HeaderBarProps['titleAlign'];
  scrolled: Animated.Value;
  floats: boolean;
}

function FadingTitle({ title, align, scrolled, floats }: FadingTitleProps) {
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
        {typeof title === 'string' ? <BarTitle align={align}>{title}</BarTitle> : title}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  background: { position: 'absolute', top: 0, start: 0, end: 0 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: headerHeight },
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
