import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { record } from '../../../core/shell/record';
import { serviceConfig } from '../../../core/shell/serviceConfig';
import { Card } from '../../../core/ui/Card';
import { Chevron } from '../../../core/ui/Chevron';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../BlockTitle';

/** What most people ask first, and the way to everything else. */
export function QuestionsCard({
  onMore,
  moreId,
  children,
}: {
  onMore: () => void;
  moreId: string;
  children: ReactNode;
}) {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <BlockTitle>{t('service.introduce.faq')}</BlockTitle>
      {children}
      <Touchable onPress={onMore} elementId={moreId} hitSlop={8} style={styles.more}>
        <Text size={14} bold color={colors.serviceStatusNone}>
          {t('service.more.faq')}
        </Text>
        <Chevron color={colors.serviceStatusNone} />
      </Touchable>
      {serviceConfig.onTestHost && <Text size={12} dim align="end">{`v${record().reportsAs.version}`}</Text>}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 8 },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, minHeight: 32 },
});
