/*
 * Lays out a title between two arrows that lead to the neighbouring items. The parent decides
 * whether there is a way in either direction by passing a handler or leaving it out.
 */
import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '../../../core/ui/glyphs';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import type { ReportPage } from './reportPages';

export interface StepTitleProps {
  title: string;
  /**
   * Left out where nothing comes before; the same goes for onAfter at the other end.
   */
  onBefore?: () => void;
  onAfter?: () => void;
  /**
   * Gives both arrows their element ids, so the same title can be told apart on different pages.
   */
  page: ReportPage;
}

/** A title between the ways to what comes before and after. */
export function StepTitle({ title, onBefore, onAfter, page }: StepTitleProps) {
  const t = useTexts();
  return (
    <View style={styles.row}>
      <Arrow glyph="back" label={t('report.before')} onPress={onBefore} elementId={page.id('leftArrow')} />
      <Text bold align="center" role="heading" style={styles.title}>
        {title}
      </Text>
      <Arrow glyph="next" label={t('report.after')} onPress={onAfter} elementId={page.id('rightArrow')} />
    </View>
  );
}

function Arrow({
  glyph,
  label,
  onPress,
  elementId,
}: {
  glyph: GlyphName;
  label: string;
  onPress?: () => void;
  elementId: string;
}) {
  // An empty box of the arrow's size takes its place, so the title stays centred and does not jump
  // at either end.
  if (!onPress) return <View style={styles.arrow} />;
  return (
    <Touchable onPress={onPress} label={label} throttle={false} elementId={elementId} style={styles.arrow}>
      <Icon name={glyph} size={20} color={colors.tip} />
    </Touchable>
  );
}

/**
 * The title takes the width that the two 36 wide arrows and the gaps leave over.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1, lineHeight: 22 },
  arrow: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
});
