import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTexts } from '../language/commonTexts';
import { useGoBack } from '../screen/useGoBack';
import { BarTitle } from './BarTitle';
import { Icon } from './Icon';
import { Touchable } from './Touchable';
import { useTheme } from './theme';
import { headerHeight, pageMargin, useWindow } from './window';

export interface HeaderBarProps {
  /** A text, or an element that is drawn as it is. */
  title?: ReactNode;
  /** Beside the way back instead of in the middle of the bar. */
  titleAlign?: 'start' | 'center';
  noBack?: boolean;
  /** In place of going one screen back. */
  onBack?: () => void;
  /** How automated walks find the back button. Where they do, the host's analytics know it too. */
  backTestID?: string;
  left?: ReactNode;
  right?: ReactNode;
  /** The title's and the back button's colour. */
  color?: string;
  background?: string;
  /** Fills the bar behind all that stands in it. */
  backdrop?: ReactNode;
  /** Lies over the page, which shows through it. */
  floating?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
}

/** The bar at the top of a screen. Its title keeps to the middle while there is room, and shrinks before it is cut. */
export function HeaderBar({
  title = '',
  titleAlign = 'center',
  noBack = false,
  onBack,
  backTestID,
  left,
  right,
  color,
  background,
  backdrop,
  floating = false,
  onLayout,
  style,
}: HeaderBarProps) {
  const t = useTexts();
  const theme = useTheme();
  const goBack = useGoBack();
  const { top } = useWindow();
  const ink = color ?? theme.text;
  // Equal sides keep the title in the middle.
  const side = [
    styles.side,
    titleAlign === 'center' && [styles.equal, { minWidth: left || right ? 88 : 48 }],
  ];
  return (
    <View
      onLayout={onLayout}
      style={[
        styles.bar,
        { height: headerHeight + top, paddingTop: top },
        { backgroundColor: background ?? (floating ? 'transparent' : theme.surface) },
        floating && styles.floating,
        style,
      ]}
    >
      {backdrop && <View style={StyleSheet.absoluteFill}>{backdrop}</View>}
      <View style={[side, noBack && styles.start]}>
        {!noBack && (
          <Touchable
            onPress={onBack ?? goBack}
            label={t('common_back')}
            testID={backTestID}
            elementId={backTestID && 'base_navigationback_0aa2dc'}
            style={styles.back}
          >
            <Icon name="back" size={24} color={ink} />
          </Touchable>
        )}
        {left}
      </View>
      {typeof title === 'string' ? (
        <View style={[styles.title, titleAlign === 'start' && styles.free]}>
          {title !== '' && (
            <BarTitle color={ink} align={titleAlign} role="heading">
              {title}
            </BarTitle>
          )}
        </View>
      ) : (
        title
      )}
      <View style={[side, styles.end]}>{right}</View>
    </View>
  );
}

/** Where the back arrow begins, or what stands in its place. */
const backInset = 12;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', zIndex: 1 },
  floating: { position: 'absolute', top: 0, start: 0, end: 0 },
  side: { flexDirection: 'row', alignItems: 'center' },
  equal: { flexGrow: 1, flexBasis: 0 },
  start: { paddingStart: backInset },
  end: { justifyContent: 'flex-end', gap: 16, paddingEnd: pageMargin },
  back: { width: 48, height: headerHeight, justifyContent: 'center', paddingStart: backInset },
  title: { flexShrink: 1 },
  free: { flexGrow: 1 },
});
