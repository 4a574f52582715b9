/*
 * Draws one finding of an inspection with the names of the lenses concerned. A fine one is plain
 * text with a success mark; a fault is red, has a chevron and opens the page with the solution.
 * Lenses without a name are dropped, and equal names are merged, which also keeps the React keys
 * of the names unique.
 */
import { StyleSheet, View } from 'react-native';
import { Chevron } from '../../../core/ui/Chevron';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { useNavigation } from '../routes';
import type { Run } from './records';
import { type FoundCheck, lensNameOf } from './runReport';

/** One thing that was looked at. A fault leads to what helps. */
export function CheckRow({ check, run }: { check: FoundCheck; run: Run }) {
  const t = useTexts();
  const { navigate } = useNavigation();
  const { type, state, text, glyph, lenses } = check;
  // The state is turned into a number first, so '0' and 0 both count as fine. Anything else is a
  // fault, also undefined, which becomes NaN.
  const isFine = Number(state) === 0;
  // Both lenses may bear the name of their camera.
  const names = [...new Set(lenses.flatMap((lens) => lensNameOf(lens, run) ?? []))];
  // The first report stands for the whole run when the solution page is opened. A run must hold at
  // least one report, or taking it apart here throws.
  const [{ id, deviceId, channelId, productId }] = run.reports;
  const open = () =>
    navigate('QuvoReportSolution', { id, type, status: state, deviceId, channelId, productId });
  // Without onPress a fine row leads nowhere.
  return (
    <Touchable
      onPress={isFine ? undefined : open}
      elementId="QuvoInspectionHome_reportSolution_458a42"
      style={styles.row}
    >
      <Icon name={glyph} size={22} color={colors.tip} />
      <View style={styles.words}>
        <Text size={14} color={isFine ? colors.text : colors.error}>
          {t(text)}
        </Text>
        {names.length > 0 && (
          <View style={styles.lenses}>
            {names.map((name) => (
              <Text key={name} size={11} color={colors.tip} style={styles.lens}>
                {name}
              </Text>
            ))}
          </View>
        )}
      </View>
      <Icon name={isFine ? 'success' : 'warning'} size={18} color={isFine ? undefined : [colors.error]} />
      {!isFine && <Chevron />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, paddingVertical: 6 },
  words: { flex: 1, gap: 4 },
  lenses: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  lens: {
    borderRadius: 8,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 2,
    backgroundColor: colors.secondaryGray,
  },
});
