import { StyleSheet, View } from 'react-native';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../BlockTitle';
import { idOf, type PlanElement, product } from '../product';
import { RightsList } from '../RightsList';
import type { Right } from '../records';
import { type ForOwnCamera, useNavigation } from '../routes';
import { ScopeNote } from '../ScopeNote';

/** What a level gives, and the way to the page that compares it with the others. */
export function RightsBlock({
  level,
  rights,
  camera,
  compareId,
}: {
  level: string;
  rights: readonly Right[];
  camera: ForOwnCamera;
  compareId: PlanElement;
}) {
  const t = useTexts();
  const { push } = useNavigation();
  return (
    <View style={styles.block}>
      <View style={styles.head}>
        <View style={styles.title}>
          <BlockTitle>{t('equity.equityTips')}</BlockTitle>
        </View>
        {product().routes.comparison && (
          <Text
            size={14}
            color={colors.theme}
            onPress={() => push('comparison', camera)}
            elementId={idOf(compareId)}
          >
            {t('button.compare')}
          </Text>
        )}
      </View>
      <ScopeNote {...camera} />
      <RightsList rights={rights} level={level} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 12 },
  title: { flex: 1 },
});
