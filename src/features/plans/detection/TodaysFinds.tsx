import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../core/ui/Card';
import { Chevron } from '../../../core/ui/Chevron';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { aiColors, colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import type { AiType } from './aiTypes';

interface Find {
  type: AiType;
  /** Nothing while the cloud has not said it. */
  count?: number;
}

/** What the AI has found today; each kind leads to where it is to be seen. */
export function TodaysFinds({
  finds,
  onOpen,
  elementId,
  children,
}: {
  finds: Find[];
  onOpen: (type: AiType) => void;
  elementId: string;
  children?: ReactNode;
}) {
  const t = useTexts();
  return (
    <Card style={styles.card}>
      <Text size={17} bold role="heading" color={colors.text}>
        {t('common.title.todaydata')}
      </Text>
      {finds.map(({ type, count }) => (
        <Touchable key={type.name} onPress={() => onOpen(type)} elementId={elementId} style={styles.row}>
          <View style={[styles.dot, { backgroundColor: aiColors[type.name] }]} />
          <Text size={15} color={colors.text} style={styles.name}>
            {t(type.text)}
          </Text>
          <Text size={15} bold color={colors.text}>
            {count ?? '--'}
          </Text>
          <Chevron />
        </Touchable>
      ))}
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { flex: 1 },
});
