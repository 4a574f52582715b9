import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '../../../core/ui/Card';
import { EmptyView } from '../../../core/ui/EmptyView';
import { Image } from '../../../core/ui/Image';
import { Spinner } from '../../../core/ui/Spinner';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../BlockTitle';
import { ComparisonTable } from '../levels/ComparisonTable';
import { LevelsBlock } from '../levels/LevelsBlock';
import { useNeeded } from '../planCache';

/** What a service is, what its levels give, and what people ask about it. */
export function IntroductionBlocks({ slogan, questions }: { slogan: ReactNode; questions: ReactNode }) {
  const t = useTexts();
  const { answer: rights, loading, reload } = useNeeded('rights');
  return (
    <>
      {slogan}
      {rights.length > 0 ? (
        <>
          <LevelsBlock />
          <Card style={styles.card}>
            <BlockTitle>{t('page.title.equityCompare')}</BlockTitle>
            <ComparisonTable levels={rights} />
          </Card>
        </>
      ) : (
        <Card style={styles.rights}>
          {loading ? (
            <Spinner />
          ) : (
            <EmptyView title={t('error.loadFail')} message={t('common_tap_to_retry')} onPress={reload} />
          )}
        </Card>
      )}
      <Card style={styles.card}>
        <BlockTitle>{t('service.introduce.title.iso')}</BlockTitle>
        <Text size={14} color={colors.tip} style={styles.words}>
          {t('service.introduce.content.iso')}
        </Text>
        <Image name="pic_privacy" fallback={null} style={styles.privacy} />
      </Card>
      {questions}
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12 },
  rights: { minHeight: 320, justifyContent: 'center', alignItems: 'center' },
  words: { lineHeight: 20 },
  privacy: { width: '100%', height: 'auto', aspectRatio: 325 / 333, borderRadius: 12 },
});
