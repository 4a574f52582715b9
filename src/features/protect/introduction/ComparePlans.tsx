/*
 * Shows a table of levels put together from two separate loads, the levels with their rights and
 * the descriptions of rights. Only the first is handed to Screen, so the second can come late or
 * fail while the table stands with the descriptions that the levels brought along.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../../core/screen/useLoad';
import { pageMargin } from '../../../core/ui/window';
import { colors } from '../../../service/colors';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { ComparisonTable } from '../../plans/levels/ComparisonTable';
import type { LevelRights, Right } from '../../plans/records';
import { ScopeNote } from '../../plans/ScopeNote';
import { useParams } from '../routes';
import { comparisonApi } from './comparisonApi';

/** What each level of protection gives, beside having none. */
export function ComparePlans() {
  const t = useTexts();
  const { deviceId, velkaroPaasFlag } = useParams<'QuvoProtectEquityTable'>();
  const comparison = useLoad(comparisonApi.getLevels);
  // Undefined until the load has answered, hence the empty list that the table gets in the
  // meantime.
  const { answer: levels } = comparison;
  const { answer: described } = useLoad(comparisonApi.getDescriptions);
  return (
    <Screen color={colors.white} header={{ title: t('page.title.equityCompare') }} shows={comparison}>
      <View style={styles.page}>
        <ComparisonTable explains levels={withDescriptions(levels ?? [], described)} />
        <ScopeNote deviceId={deviceId} velkaroPaasFlag={velkaroPaasFlag} />
      </View>
    </Screen>
  );
}

/**
 * Matches by rightsId. The check that the id is there keeps two rights without one from being
 * taken for the same. With ids 7 and 8 in a level and only 7 described, 7 gets the new text and 8
 * keeps its own. Levels and rights are copied, so the loaded answer stays unchanged, and a level
 * without an attrList stays without.
 */
const withDescriptions = (levels: readonly LevelRights[], described: readonly Right[] = []) =>
  levels.map((level) => ({
    ...level,
    attrList: level.attrList?.map((right) => ({
      ...right,
      descr: described.find(({ rightsId }) => rightsId && rightsId === right.rightsId)?.descr ?? right.descr,
    })),
  }));

const styles = StyleSheet.create({ page: { padding: pageMargin, paddingBottom: 40, gap: 12 } });
