import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { fontScale } from '../../../core/ui/fontSize';
import type { GlyphName } from '../../../core/ui/glyphs';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { ListItem } from '../../../device/components/ListItem';
import { colorOf } from '../colors';
import type { TemplateColor } from '../template';
import { type Touches, touchesOf } from './Spot';
import type { NodeSpot } from './useNode';

/** A text of the template's. */
export interface Words {
  text: string;
  size?: number;
  color?: TemplateColor;
  /** What stands beside it says the same to a screen reader. */
  silent?: boolean;
}

interface Glyph {
  name: GlyphName | undefined;
  size?: number;
  color?: TemplateColor;
  opacity?: number;
}

export interface RowProps extends NodeSpot, Touches {
  background?: TemplateColor;
  radius?: number;
  glyph?: Glyph | false;
  title?: Words | false;
  /** Explains, on two lines at most. */
  subtitle?: Words | false;
  /** For one of several rows of which one is chosen. */
  isChosen?: boolean;
  noArrow?: boolean;
  /** Grey, though it takes presses. */
  isPale?: boolean;
  /** What stands at the end: a value or a control. */
  children?: ReactNode;
}

/** A row of a page. It is as high as the template says, and in its colours. */
export function Row({
  background,
  radius,
  glyph,
  title,
  subtitle,
  isChosen,
  isPale = false,
  noArrow,
  children,
  ...spot
}: RowProps) {
  const { place, standing } = spot;
  if (standing === 'hidden') return null;
  return (
    <ListItem
      {...touchesOf(spot)}
      {...(isChosen !== undefined && { role: 'radio', 'aria-checked': isChosen })}
      gray={standing === 'grey' || isPale}
      grayPressable={isPale}
      noArrow={isPale || noArrow}
      noDivider={Boolean(radius)}
      picture={glyph && drawGlyph(glyph)}
      extra={children}
      style={[styles.row, { backgroundColor: colorOf(background), borderRadius: radius }, place]}
    >
      {title && drawWords(title, 1)}
      {subtitle && drawWords(subtitle, 2)}
    </ListItem>
  );
}

export const drawGlyph = ({ name, size, color, opacity }: Glyph) => (
  <Icon name={name} size={size} color={colorOf(color)} style={{ opacity }} />
);

/** Cut where the lines end. Larger texts take more of them: the page has grown with them. */
export const drawWords = ({ text, size, color, silent }: Words, lines = 1) => (
  <Text
    size={size}
    silent={silent}
    color={colorOf(color)}
    numberOfLines={lines * Math.ceil(fontScale())}
    style={styles.words}
  >
    {text}
  </Text>
);

const styles = StyleSheet.create({
  row: { minHeight: 0, overflow: 'hidden' },
  words: { flexShrink: 1 },
});
