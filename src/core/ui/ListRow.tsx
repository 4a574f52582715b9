import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Chevron } from './Chevron';
import { fontScale } from './fontSize';
import { Label } from './Label';
import { EndsCard } from './Rows';
import { Spinner } from './Spinner';
import { Switch, type SwitchProps } from './Switch';
import { Text } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { useTheme } from './theme';

export interface ListRowProps extends Omit<TouchableProps, 'children'> {
  /** The title, or anything that stands in its place. */
  children: ReactNode;
  boldTitle?: boolean;
  subtitle?: string;
  /** Stands before the title: a `GlyphPicture`, an `Icon`. */
  picture?: ReactNode;
  /** A value at the end of the row, or a control. */
  extra?: ReactNode;
  /** A switch at the end, which bears the title's name. */
  toggle?: Omit<SwitchProps, 'label'>;
  /** The value is on its way. */
  loading?: boolean;
  /** Only a row that can be pressed has one. */
  noArrow?: boolean;
  /** The last row of a card has none. */
  noDivider?: boolean;
  /** For what cannot be used at the moment, such as the settings of a device that is offline. */
  gray?: boolean;
  /** A grey row that still takes presses; the controls in it do not. */
  grayPressable?: boolean;
  minHeight?: number;
  style?: StyleProp<ViewStyle>;
}

/** A row in the style of a settings page. A long title gives way to the value beside it. */
export function ListRow({
  children,
  boldTitle,
  subtitle,
  picture,
  extra,
  toggle,
  loading = false,
  onPress,
  noArrow = !onPress,
  noDivider = use(EndsCard),
  gray = false,
  grayPressable = false,
  disabled = false,
  minHeight = 70,
  style,
  ...rest
}: ListRowProps) {
  const theme = useTheme();
  const isNamedBySwitch = toggle !== undefined && !loading;
  return (
    <Touchable
      {...rest}
      onPress={onPress}
      disabled={disabled || (gray && !grayPressable)}
      style={[styles.row, { minHeight, backgroundColor: theme.surface }, gray && styles.gray, style]}
    >
      {picture && <View style={styles.picture}>{picture}</View>}
      <View
        pointerEvents={gray || disabled ? 'none' : undefined}
        style={[styles.body, !noDivider && styles.divided, { borderColor: theme.line }]}
      >
        {typeof children === 'string' && !subtitle ? (
          // Long lists hold many of these, and each view less shows.
          <Text
            bold={boldTitle}
            silent={isNamedBySwitch}
            style={[styles.title, isShort(children) && styles.short]}
          >
            {children}
          </Text>
        ) : (
          <View style={styles.title}>
            <Label bold={boldTitle} silent={isNamedBySwitch}>
              {children}
            </Label>
            {subtitle && (
              <Text size={13} dim>
                {subtitle}
              </Text>
            )}
          </View>
        )}
        {loading ? (
          <Spinner size={20} color={theme.subText} />
        ) : (
          <Label size={14} dim align="end" style={styles.extra}>
            {extra}
          </Label>
        )}
        {isNamedBySwitch && <Switch {...toggle} label={String(children)} />}
        {!noArrow && <Chevron style={styles.arrow} />}
      </View>
    </Touchable>
  );
}

/** In letters of the usual size: it needs less than its share of a row. */
const shortTitle = 12;
const isShort = (title: string) => title.length * fontScale() < shortTitle;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch', paddingStart: 16 },
  gray: { opacity: 0.6 },
  picture: { justifyContent: 'center', marginEnd: 12 },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingEnd: 16 },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth },
  // A phone would take a least width of the whole row, picture included.
  title: { flexGrow: 1, flexShrink: 0, flexBasis: '45%', gap: 4 },
  short: { flexBasis: 'auto' },
  extra: { minWidth: 0, maxWidth: 200, flexShrink: 1 },
  arrow: { marginStart: -6 },
});
