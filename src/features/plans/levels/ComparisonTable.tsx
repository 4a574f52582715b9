import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FitText } from '../../../core/ui/FitText';
import { Gradient } from '../../../core/ui/Gradient';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { planLevelOf } from '../../../service/planLevels';
import { useTexts } from '../../../service/texts';
import { product } from '../product';
import { RightsPopup } from '../RightsPopup';
import type { LevelRights } from '../records';
import { type ComparedRight, compare } from './compare';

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
  const { columns, rows } = compare(levels, product().comparison);
  const [opened, setOpened] = useState({ type: '', visible: false });
  const described = explains ? rows.map(({ right }) => right).filter(({ descr }) => descr) : [];
  const titles = [
    ...columns.map((level) => planLevelOf(level).name),
    t('service_introduce_comparison_no_plan'),
  ];
  const looks = [...columns.map(lookOf), withoutPlan];

  const nameOf = ({ right, isExtra }: ComparedRight) => {
    const isLink = described.includes(right);
    return (
      <Text
        size={12}
        color={colors.text}
        onPress={isLink ? () => setOpened({ type: right.rightsType, visible: true }) : undefined}
        hitSlop={8}
        elementId="QuvoProtectEquityTable_goToEquity_c5469a"
        style={[styles.words, isLink && styles.link]}
      >
        {isExtra ? `${right.rightsName}\u00a0*` : right.rightsName}
      </Text>
    );
  };

  return (
    <View>
      <View style={styles.table}>
        <View style={styles.row}>
          <View style={[styles.name, styles.corner]}>
            <FitText lines={2} size={13} smallest={9} bold color={colors.text}>
              {t('equityCompare.title.name')}
            </FitText>
          </View>
          {titles.map((title, index) => (
            <Gradient key={title} across colors={looks[index].head} style={styles.cell}>
              <FitText lines={2} size={13} smallest={8} bold align="center" color={looks[index].title}>
                {title}
              </FitText>
            </Gradient>
          ))}
        </View>
        {rows.map((row) => (
          <View key={row.right.rightsType} style={[styles.row, styles.line]}>
            <View style={styles.name}>{nameOf(row)}</View>
            {row.cells.map((value, index) => {
              const { ground, mark, title } = looks[index];
              const said = value === true ? t('equityCompare.included') : value || t('equityCompare.missing');
              return (
                <View
                  key={titles[index]}
                  accessible
                  aria-label={t('common_named_value', { name: titles[index], value: said })}
                  style={[styles.cell, { backgroundColor: ground }]}
                >
                  {typeof value === 'string' ? (
                    <FitText lines={2} size={12} smallest={8} align="center" color={title}>
                      {value}
                    </FitText>
                  ) : (
                    <Icon
                      name={value ? 'check' : 'close'}
                      size={20}
                      color={value ? mark : colors.tertiaryTip}
                    />
                  )}
                </View>
              );
            })}
          </View>
        ))}
      </View>
      {rows.some(({ isExtra }) => isExtra) && (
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

function lookOf(level: string) {
  const look = product().lookOf(level);
  return {
    head: look.strategyLabelColors,
    title: look.textColor,
    ground: look.strategyListBg,
    mark: look.strategyAutoRenew,
  };
}

const withoutPlan: ReturnType<typeof lookOf> = {
  head: [colors.tertiaryBg, colors.tertiaryBg],
  title: colors.tip,
  ground: colors.white,
  mark: colors.tertiaryTip,
};

const styles = StyleSheet.create({
  table: { borderRadius: 10, overflow: 'hidden', borderWidth: 1, borderColor: colors.border },
  row: { flexDirection: 'row' },
  line: { borderTopWidth: 1, borderColor: colors.border },
  name: { flex: 1.8, justifyContent: 'center', paddingHorizontal: 8, paddingVertical: 10 },
  corner: { backgroundColor: colors.tertiaryBg },
  cell: { flex: 1, minHeight: 52, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 3 },
  words: { lineHeight: 16 },
  link: { textDecorationLine: 'underline' },
  note: { lineHeight: 17, marginTop: 10 },
});
