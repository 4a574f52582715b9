import { StyleSheet } from 'react-native';
import { Card } from '../../../core/ui/Card';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../../plans/BlockTitle';

/** What protection is, for a camera that has none. */
export function Unserved() {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <BlockTitle>{t('service.introduce.title')}</BlockTitle>
      <Text size={14} color={colors.tip} style={styles.words}>
        {t('service.introduce.content')}
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({ card: { padding: 16, gap: 8 }, words: { lineHeight: 20 } });
