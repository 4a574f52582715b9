/*
 * Draws the day's inspections as a row of tabs, each with a glyph for its state, its name and its
 * time. Names and element ids come from roundWords and the state from rounds, and the two are
 * matched by position alone. The component keeps no state of its own: the parent says which index
 * is chosen and hears of presses through onChoose.
 */
import { StyleSheet, View } from 'react-native';
import { timeOfDay } from '../../../core/language/dates';
import type { GlyphName } from '../../../core/ui/glyphs';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { pageMargin } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { type PlainText, useTexts } from '../../../service/texts';
import { verdictLooks } from './causes';
import type { Round } from './records';
import { roundWords } from './rounds';

/**
 * The first two take their colour and text from verdictLooks, so they match the verdicts
 * elsewhere. The other two have no text, which leaves their icon without a label.
 */
const looks: Record<Round['reportType'], { glyph: GlyphName; color: string; text?: PlainText }> = {
  normal: { glyph: 'success', ...verdictLooks.normal },
  abnormal: { glyph: 'warning', ...verdictLooks.abnormal },
  noReport: { glyph: 'clock', color: colors.tip },
  notOpen: { glyph: 'clock', color: colors.tertiaryTip },
};

/** Today's inspections side by side, with what has become of each. */
export function RoundCards({
  rounds,
  chosen,
  onChoose,
  disabled,
}: {
  /**
   * Must be in the same order as roundWords, since position is the only link between them.
   */
  rounds: Round[];
  /**
   * An index into rounds, the same number that onChoose hands back.
   */
  chosen: number;
  onChoose: (index: number) => void;
  disabled: boolean;
}) {
  const t = useTexts();
  // Cutting the words to the number of rounds keeps rounds[index] defined: with two rounds, only
  // the first two names are drawn.
  return (
    <View role="tablist" style={styles.cards}>
      {roundWords.slice(0, rounds.length).map(({ name, elementId }, index) => {
        const { reportType, timeTimp } = rounds[index];
        // A report type that is not in the table is drawn like noReport, with a clock. The line
        // under the name then still shows the time, as only notOpen replaces it.
        const { glyph, color, text } = looks[reportType] ?? looks.noReport;
        return (
          <Touchable
            key={name}
            role="tab"
            aria-selected={index === chosen}
            disabled={disabled}
            throttle={false}
            onPress={() => onChoose(index)}
            elementId={elementId}
            style={[styles.card, index === chosen && styles.chosen]}
          >
            <Icon name={glyph} size={26} color={[color]} label={text && t(text)} />
            <Text size={15} bold align="center">
              {t(name)}
            </Text>
            <Text size={13} align="center" color={colors.tip}>
              {reportType === 'notOpen' ? t('inspection.setting.time.close') : timeOfDay(timeTimp)}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Every card has a border of the same width, white on white until it is chosen, so choosing one
 * changes a colour and moves nothing.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: 10, marginHorizontal: pageMargin, marginVertical: 12 },
  card: {
    flex: 1,
    alignItems: 'center',
    gap: 6,
    paddingVertical: 14,
    paddingHorizontal: 6,
    borderRadius: 14,
    borderWidth: 1.5,
    borderColor: colors.white,
    backgroundColor: colors.white,
  },
  chosen: { borderColor: colors.theme },
});
