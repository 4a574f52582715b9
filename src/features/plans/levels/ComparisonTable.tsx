import { StyleSheet, View } from 'react-native';
import { FitText } from '../../../core/ui/FitText';
import { Gradient } from '../../../core/ui/Gradient';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import type { LevelPaint } from '../../../service/levelPaints';
import { useTexts } from '../../../service/texts';
import { product } from '../product';
import type { LevelRights } from '../records';
import { showRight } from '../showRight';
import { say } from '../words';
import { compare } from './compare';

/** Which level gives what, beside having no plan. All of it is in sight at once. */
export function ComparisonTable({
  levels,
  explains = false,
}: {
  levels: readonly LevelRights[];
  /** The names of rights open what there is to read about them. */
  explains?: boolean;
}) {
  const t = useTexts();
  const { comparison, levelName, paintOf } = product();
  const compared = compare(levels, comparison);
  const columns: Column[] = [
    ...compared.levels.map((level) => ({ title: levelName(level), paint: paintOf(level) })),
    { title: say('withoutPlan'), paint: withoutPlan },
  ];
  const rights = compared.rows.map(({ right }) => right);

  return (
    <View>
      <View style={styles.table}>
        <View style={styles.row}>
          <View style={[styles.name, styles.corner]}>
            <FitText lines={2} size={13} smallest={9} bold>
              {t('equityCompare.title.name')}
            </FitText>
          </View>
          {columns.map(({ title, paint }) => (
            <Gradient key={title} across colors={paint.strategyLabelColors} style={styles.cell}>
              <FitText lines={2} size={12} smallest={8} bold align="center" color={paint.textColor}>
                {title}
              </FitText>
            </Gradient>
          ))}
        </View>
        {compared.rows.map(({ right, isExtra, cells }) => (
          <View key={right.rightsType} style={[styles.row, styles.line]}>
            <View style={styles.name}>
              <Text
                size={12}
                onPress={explains && right.descr ? () => showRight(right, rights) : undefined}
                hitSlop={8}
                elementId="QuvoProtectEquityTable_goToEquity_c5469a"
                style={[styles.lines, explains && right.descr && styles.link]}
              >
                {isExtra ? `${right.rightsName}*` : right.rightsName}
              </Text>
            </View>
            {cells.map((value, index) => (
              <ComparisonCell key={columns[index].title} column={columns[index]} value={value} />
            ))}
          </View>
        ))}
      </View>
      {compared.rows.some(({ isExtra }) => isExtra) && (
        <Text size={12} dim style={styles.note}>
          {`* ${t('freeEquity.tip')}`}
        </Text>
      )}
    </View>
  );
}

/** A level, or having none, and its colours. */
interface Column {
  title: string;
  paint: Pick<LevelPaint, 'strategyLabelColors' | 'textColor' | 'strategyListBg' | 'strategyAutoRenew'>;
}

/** How much of a right there is at a level, or only whether it is there. */
function ComparisonCell({ column: { title, paint }, value }: { column: Column; value: string | boolean }) {
  const t = useTexts();
  const said = value === true ? t('equityCompare.included') : value || t('equityCompare.missing');
  return (
    <View
      accessible
      role="img"
      aria-label={t('common_named_value', { name: title, value: said })}
      style={[styles.cell, { backgroundColor: paint.strategyListBg }]}
    >
      {typeof value === 'string' ? (
        <FitText lines={2} size={12} smallest={8} align="center" color={paint.textColor}>
          {value}
        </FitText>
      ) : (
        <Icon
          name={value ? 'check' : 'close'}
          size={20}
          color={value ? paint.strategyAutoRenew : colors.tertiaryTip}
        />
      )}
    </View>
  );
}

const withoutPlan = {
  strategyLabelColors: [colors.tertiaryBg, colors.tertiaryBg],
  textColor: colors.tip,
  strategyListBg: colors.white,
  strategyAutoRenew: colors.tip,
} as const;

const styles = StyleSheet.create({
  table: { borderRadius: 10, overflow: 'hidden', borderWidth: 1, borderColor: colors.border },
  row: { flexDirection: 'row' },
  line: { borderTopWidth: 1, borderColor: colors.border },
  name: {
    flex: 2,
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 10,
  },
  cell: { flex: 1, minHeight: 52, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 2 },
  corner: { backgroundColor: colors.tertiaryBg },
  lines: { lineHeight: 16 },
  link: { textDecorationLine: 'underline' },
  note: { lineHeight: 17, marginTop: 10 },
});
