import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FitText } from '../../../core/ui/FitText';
import { Gradient } from '../../../core/ui/Gradient';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { product } from '../product';
import { RightsPopup } from '../RightsPopup';
import type { LevelRights, Right } from '../records';
import { useWords } from '../words';
import { type Column, ComparisonCell, cellStyle } from './ComparisonCell';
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
  const say = useWords();
  const compared = compare(levels, product().comparison);
  const columns = [...compared.levels.map(columnOf), { ...withoutPlan, title: say('withoutPlan') }];
  const described = explains ? compared.rows.flatMap(({ right }) => (right.descr ? right : [])) : [];
  const [opened, setOpened] = useState({ type: '', visible: false });

  const openerOf = (right: Right) =>
    described.includes(right) ? () => setOpened({ type: right.rightsType, visible: true }) : undefined;

  return (
    <View>
      <View style={styles.table}>
        <View style={styles.row}>
          <View style={[styles.name, styles.corner]}>
            <FitText lines={2} size={13} smallest={9} bold color={colors.text}>
              {t('equityCompare.title.name')}
            </FitText>
          </View>
          {columns.map(({ title, ink, head }) => (
            <Gradient key={title} across colors={head} style={cellStyle}>
              <FitText lines={2} size={12} smallest={8} bold align="center" color={ink}>
                {title}
              </FitText>
            </Gradient>
          ))}
        </View>
        {compared.rows.map(({ right, isExtra, cells }) => (
          <View key={right.rightsType} style={[styles.row, styles.line]}>
            <RightName isExtra={isExtra} onPress={openerOf(right)}>
              {right.rightsName}
            </RightName>
            {cells.map((value, index) => (
              <ComparisonCell key={columns[index].title} column={columns[index]} value={value} />
            ))}
          </View>
        ))}
      </View>
      {compared.rows.some(({ isExtra }) => isExtra) && (
        <Text size={12} color={colors.subText} style={styles.note}>
          {`* ${t('freeEquity.tip')}`}
        </Text>
      )}
      <RightsPopup
        key={opened.type}
        rights={described}
        {...opened}
        onClose={() => setOpened({ ...opened, visible: false })}
      />
    </View>
  );
}

function RightName({
  isExtra,
  onPress,
  children,
}: {
  isExtra: boolean;
  onPress?: () => void;
  children: string;
}) {
  return (
    <View style={styles.name}>
      <Text
        size={12}
        color={colors.text}
        onPress={onPress}
        hitSlop={8}
        elementId="QuvoProtectEquityTable_goToEquity_c5469a"
        style={[styles.lines, onPress && styles.link]}
      >
        {isExtra ? `${children}*` : children}
      </Text>
    </View>
  );
}

function columnOf(level: string): Column {
  const paint = product().paintOf(level);
  return {
    title: product().levelName(level),
    head: paint.strategyLabelColors,
    ink: paint.textColor,
    ground: paint.strategyListBg,
    mark: paint.strategyAutoRenew,
  };
}

const withoutPlan = {
  head: [colors.tertiaryBg, colors.tertiaryBg],
  ink: colors.tip,
  ground: colors.white,
  mark: colors.tip,
};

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
  corner: { backgroundColor: colors.tertiaryBg },
  lines: { lineHeight: 16 },
  link: { textDecorationLine: 'underline' },
  note: { lineHeight: 17, marginTop: 10 },
});
