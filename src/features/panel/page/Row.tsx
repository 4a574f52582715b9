import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { fontScale } from '../../../core/ui/fontSize';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { ListItem } from '../../../device/components/ListItem';
import { colorOf, opacityOf } from '../colors';
import type { Standing } from '../rights';
import type { Settings, TemplateColor } from '../template';

interface RowProps {
  place: ViewStyle;
  standing: Standing;
  background?: TemplateColor;
  radius?: number;
  /** Stands before the words. */
  icon?: ReactNode;
  title?: ReactNode;
  subtitle?: ReactNode;
  /** Only a free row takes it. */
  onPress?: () => void;
  noArrow?: boolean;
  /** What stands at the end: a value or a control. */
  children?: ReactNode;
}

/** A row of a page. It is as high as the template says, and in its colours. */
export function Row({
  place,
  standing,
  background,
  radius,
  icon,
  title,
  subtitle,
  onPress,
  noArrow = !onPress || standing !== 'free',
  children,
}: RowProps) {
  if (standing === 'hidden') return null;
  return (
    <ListItem
      onPress={standing === 'free' ? onPress : undefined}
      gray={standing === 'grey'}
      noDivider={Boolean(radius)}
      noArrow={noArrow}
      picture={icon}
      extra={<View style={styles.end}>{children}</View>}
      style={[styles.row, { backgroundColor: colorOf(background), borderRadius: radius }, place]}
    >
      <View style={styles.words}>
        {title}
        {subtitle}
      </View>
    </ListItem>
  );
}

interface WordsProps {
  children: string;
  size?: number;
  color?: TemplateColor;
  /** More than one line is for what explains. */
  lines?: number;
}

/** A text of the template's, cut where its lines end. Larger ones take more lines: the page has grown with them. */
export const Words = ({ children, size, color, lines = 1 }: WordsProps) => (
  <Text size={size} color={colorOf(color)} numberOfLines={lines * Math.ceil(fontScale())} style={styles.text}>
    {children}
  </Text>
);

interface GlyphProps {
  name?: string;
  size?: number;
  color?: TemplateColor;
  opacity?: number;
}

/** A glyph of the template's. Rows that are to have one and name none show the same. */
export const Glyph = ({ name = 'quvo_dsetting_icon_ds_wifi', size, color, opacity }: GlyphProps) => (
  <Icon name={name} size={size} color={colorOf(color)} style={{ opacity }} />
);

/** The glyph before a row's words. */
export const LeadingGlyph = ({ icon, iconColor, iconSize, iconOpacity }: Settings) => (
  <Glyph name={icon} color={iconColor} size={iconSize} opacity={opacityOf(iconOpacity)} />
);

const styles = StyleSheet.create({
  row: { minHeight: 0, overflow: 'hidden' },
  words: { gap: 6 },
  text: { flexShrink: 1 },
  end: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
