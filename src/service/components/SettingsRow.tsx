import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Chevron } from '../../core/ui/Chevron';
import { Icon } from '../../core/ui/Icon';
import { Label } from '../../core/ui/Label';
import { Text } from '../../core/ui/Text';
import { Touchable, type TouchableProps } from '../../core/ui/Touchable';
import { colors } from '../colors';

export interface SettingsRowProps extends Omit<TouchableProps, 'children'> {
  title: string;
  subtitle?: string;
  /** A glyph's name, or anything that stands before the title. */
  icon?: ReactNode;
  /** A value after the title. */
  extra?: ReactNode;
  /** Stands at the end of the row in place of the arrow. */
  control?: ReactNode;
  noArrow?: boolean;
  noDivider?: boolean;
  /** For what does not apply at the moment. It can still be pressed. */
  gray?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function SettingsRow({
  title,
  subtitle,
  icon,
  extra,
  control,
  noArrow = false,
  noDivider = false,
  gray = false,
  style,
  ...rest
}: SettingsRowProps) {
  return (
    <Touchable {...rest} style={[styles.row, gray && styles.gray, style]}>
      {icon && (
        <View style={styles.icon}>{typeof icon === 'string' ? <Icon name={icon} size={28} /> : icon}</View>
      )}
      <View style={[styles.content, !noDivider && styles.divided]}>
        <View style={styles.words}>
          <View style={styles.line}>
            <Text bold style={styles.title}>
              {title}
            </Text>
            <Label size={14} color={colors.subText} align="end" style={styles.extra}>
              {extra}
            </Label>
          </View>
          {subtitle ? (
            <Text size={12} color={colors.subText} style={styles.subtitle}>
              {subtitle}
            </Text>
          ) : null}
        </View>
        {control}
        {!control && !noArrow && !gray && <Chevron />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: colors.white, paddingStart: 16 },
  gray: { opacity: 0.5 },
  icon: { justifyContent: 'center', marginEnd: 12 },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 70,
    paddingVertical: 15,
    paddingEnd: 16,
  },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: colors.border },
  words: { flex: 1, gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, lineHeight: 20 },
  extra: { flexShrink: 1, maxWidth: '60%', lineHeight: 17 },
  subtitle: { lineHeight: 16 },
});
