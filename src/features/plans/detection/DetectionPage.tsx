import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../../core/screen/useLoad';
import { useSettings } from '../../../core/screen/useSetting';
import { Card } from '../../../core/ui/Card';
import { Chevron } from '../../../core/ui/Chevron';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';
import { toast } from '../../../core/ui/toast';
import { colors } from '../../../service/colors';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../BlockTitle';
import { useCamera } from '../useCamera';
import { AiSwitches } from './AiSwitches';
import { type AiType, knownSwitches } from './aiTypes';
import type { SwitchesApi } from './switches';

/** What the AI looks for in what a camera records, and what it has found today. */
export function DetectionPage({
  api,
  title,
  text,
  switchId,
  findId,
  onOpen,
  help,
}: {
  api: SwitchesApi;
  title: string;
  text: string;
  switchId: string;
  findId: string;
  /** Shows what was found of one kind. */
  onOpen: (type: AiType) => void;
  /** Stands below today's finds. */
  help?: ReactNode;
}) {
  const t = useTexts();
  const camera = useCamera();
  const settings = useSettings(() => api.getSwitches(camera));
  const { answer: counts } = useLoad(() => api.getTodaysCounts(camera));
  const known = knownSwitches(settings.answer?.ai);
  return (
    <Screen title={title} shows={settings}>
      {known.length > 0 && (
        <Card style={[styles.card, styles.switches]}>
          <Text size={14} color={colors.tip} style={styles.words}>
            {text}
          </Text>
          <AiSwitches
            api={api}
            camera={camera}
            settings={settings}
            onDone={() => toast.info(t('switch.status.success'))}
            idOf={() => switchId}
          />
        </Card>
      )}
      <Card style={styles.card}>
        <BlockTitle>{t('common.title.todaydata')}</BlockTitle>
        {known.map(({ type }) => (
          <Touchable key={type.name} onPress={() => onOpen(type)} elementId={findId} style={styles.find}>
            <View style={[styles.dot, { backgroundColor: type.color }]} />
            <Text size={15} style={styles.name}>
              {t(type.text)}
            </Text>
            <Text size={15} bold>
              {counts ? (counts[type.event] ?? 0) : '--'}
            </Text>
            <Chevron />
          </Touchable>
        ))}
        {help}
      </Card>
      <View style={styles.more}>
        <Icon name="sparkle" size={16} color={colors.secondaryTip} />
        <Text size={13} color={colors.secondaryTip}>
          {t('switch.ai.more.tip')}
        </Text>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16 },
  switches: { gap: 16, marginBottom: 12 },
  words: { lineHeight: 20 },
  find: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { flex: 1 },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, padding: 24 },
});
