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
import { tellFailure } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../BlockTitle';
import { idOf, product } from '../product';
import { useParams } from '../routes';
import { useCamera } from '../useCamera';
import { say } from '../words';
import { AiSwitches } from './AiSwitches';
import { knownSwitches } from './aiTypes';
import { openDetectionHelp } from './openDetectionHelp';

/** What the AI looks for in what a camera records, and what it has found today. */
export function DetectionPage() {
  const t = useTexts();
  const camera = useCamera();
  const { velkaroPaasFlag } = useParams<'detection'>();
  const { switches, showFinds, explainsDetection } = product();
  const settings = useSettings(() => switches.getSwitches(camera));
  const { answer: counts } = useLoad(() => switches.getTodaysCounts(camera));
  const known = knownSwitches(settings.answer?.ai);
  return (
    <Screen title={say('detection')} shows={settings}>
      {known.length > 0 && (
        <Card style={[styles.card, styles.switches]}>
          <Text size={14} color={colors.tip} style={styles.words}>
            {say('detects')}
          </Text>
          <AiSwitches
            camera={camera}
            settings={settings}
            onDone={() => toast.info(t('switch.status.success'))}
            idOf={() => idOf('detection.switch')}
          />
        </Card>
      )}
      <Card style={styles.card}>
        <BlockTitle>{t('common.title.todaydata')}</BlockTitle>
        {known.map(({ type }) => (
          <Touchable
            key={type.name}
            onPress={() => showFinds(type.event, camera).catch(tellFailure)}
            elementId={idOf('detection.find')}
            style={styles.find}
          >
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
        {explainsDetection && (
          <Text
            size={13}
            color={colors.theme}
            onPress={() => openDetectionHelp({ ...camera, velkaroPaasFlag })}
            elementId={idOf('detection.help')}
            style={styles.help}
          >
            {t('switch.ai.nomessage.tip')}
          </Text>
        )}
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
  help: { marginTop: 10, lineHeight: 18, textDecorationLine: 'underline' },
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, padding: 24 },
});
