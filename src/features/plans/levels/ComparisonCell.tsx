import { StyleSheet, View } from 'react-native';
import { FitText } from '../../../core/ui/FitText';
import { Icon } from '../../../core/ui/Icon';
import { colors } from '../../../service/colors';
import type { LevelPaint } from '../../../service/levelPaints';
import { useTexts } from '../../../service/texts';

/** A level, or having none, and its colours. */
export interface Column {
  title: string;
  paint: Pick<LevelPaint, 'strategyLabelColors' | 'textColor' | 'strategyListBg' | 'strategyAutoRenew'>;
}

/** How much of a right there is at a level, or only whether it is there. */
export function ComparisonCell({
  column: { title, paint },
  value,
}: {
  column: Column;
  value: string | boolean;
}) {
  const t = useTexts();
  const said = value === true ? t('equityCompare.included') : value || t('equityCompare.missing');
  return (
    <View
      accessible
      role="img"
      aria-label={t('common_named_value', { name: title, value: said })}
      style={[cellStyle, { backgroundColor: paint.strategyListBg }]}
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

const styles = StyleSheet.create({
  cell: { flex: 1, minHeight: 52, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 2 },
});

export const cellStyle = styles.cell;
