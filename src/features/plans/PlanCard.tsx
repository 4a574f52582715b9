import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Chevron } from '../../core/ui/Chevron';
import { FitText } from '../../core/ui/FitText';
import type { GlyphName } from '../../core/ui/glyphs';
import { Icon } from '../../core/ui/Icon';
import { Image } from '../../core/ui/Image';
import { Text } from '../../core/ui/Text';
import { Touchable, type TouchableProps } from '../../core/ui/Touchable';
import { pageMargin } from '../../core/ui/window';
import { colors } from '../../service/colors';
import { product } from './product';

export interface PlanLine {
  icon?: GlyphName;
  text: string;
  /** Drawn so that it stands out. */
  strong?: boolean;
}

export interface PlanCardProps extends Omit<TouchableProps, 'children' | 'style'> {
  /** Colours the card, and stands on its badge. */
  level?: string;
  title: string;
  lines?: readonly (PlanLine | false | undefined)[];
  /** What is special about the plan: that it renews itself, or comes free. */
  marks?: readonly string[];
  /** The card leads on. */
  arrow?: boolean;
  /** It was pressed, and what it leads to is on its way. */
  busy?: boolean;
  /** It is one of several to choose from. */
  checked?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Stands under the lines, parted from them. */
  children?: ReactNode;
}

/** A plan, or an offer of one, in the colours of its level. What is written on it is up to each use. */
export function PlanCard({
  level,
  title,
  lines = [],
  marks = [],
  arrow = false,
  busy,
  checked,
  style,
  children,
  ...touchable
}: PlanCardProps) {
  const paint = product().paintOf(level);
  const name = product().levelName(level);
  const ink = paint.textColor;
  return (
    <Touchable
      role={checked === undefined ? undefined : 'radio'}
      aria-checked={checked}
      aria-busy={busy}
      {...touchable}
      style={[styles.card, { backgroundColor: paint.goodsRenewBgColor }, style]}
    >
      <Image name={paint.cardImage} covers mirrors fallback={null} style={styles.picture} />
      <View style={styles.head}>
        <View style={styles.title}>
          <FitText lines={2} size={22} smallest={14} bold color={ink}>
            {title}
          </FitText>
        </View>
        {arrow && (
          <View style={busy && styles.working}>
            <Chevron color={ink} busy={busy} />
          </View>
        )}
      </View>
      {marks.length > 0 && (
        <View style={styles.marks}>
          {marks.map((mark) => (
            <Text key={mark} size={12} color={paint.timeColor} style={styles.mark}>
              {mark}
            </Text>
          ))}
        </View>
      )}
      <View style={[styles.lines, checked !== undefined && styles.besideTick]}>
        {lines.map(
          (line) =>
            line && (
              <View key={line.text} style={styles.line}>
                {line.icon && <Icon name={line.icon} size={16} color={ink} style={styles.icon} />}
                <Text
                  size={14}
                  bold={line.strong}
                  color={line.strong ? paint.goodsHighLightColor : ink}
                  style={styles.words}
                >
                  {line.text}
                </Text>
              </View>
            ),
        )}
      </View>
      {children && (
        <View style={styles.more}>
          <View style={[styles.rule, { borderColor: ink }]} />
          {children}
        </View>
      )}
      {checked !== undefined && (
        <View style={styles.tick}>
          <Icon name={checked ? 'checked' : 'unchecked'} size={24} />
        </View>
      )}
      {name ? (
        <View style={styles.badge}>
          <Image name={paint.markerIcon} covers fit="stretch" mirrors fallback={null} />
          <Text size={12} bold color={colors.white} align="center" numberOfLines={1}>
            {name}
          </Text>
        </View>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: pageMargin,
    minHeight: 150,
    borderRadius: 12,
    paddingHorizontal: 20,
    paddingVertical: 18,
    gap: 12,
  },
  picture: { borderRadius: 12 },
  // The badge keeps its corner.
  head: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingEnd: 56 },
  title: { flexShrink: 1 },
  // A spinner is wider than the arrow, and would touch the title.
  working: { start: 6 },
  marks: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  mark: {
    borderRadius: 10,
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 3,
    backgroundColor: 'rgba(255,255,255,0.5)',
  },
  lines: { flexGrow: 1, justifyContent: 'flex-end', gap: 6 },
  besideTick: { paddingEnd: 30 },
  line: { flexDirection: 'row', gap: 6 },
  icon: { marginTop: 1 },
  words: { flex: 1, lineHeight: 18 },
  more: { gap: 12 },
  rule: { borderTopWidth: 1, borderStyle: 'dashed', opacity: 0.3 },
  tick: { position: 'absolute', end: 14, bottom: 14, borderRadius: 12, backgroundColor: colors.white },
  badge: {
    position: 'absolute',
    top: 10,
    end: -3,
    width: 60,
    height: 30,
    justifyContent: 'center',
    paddingBottom: 2,
    paddingStart: 6,
  },
});
