import { StyleSheet, View } from 'react-native';
import { percentText } from '../../../../core/language/commonTexts';
import { Badge } from '../../../../core/ui/Badge';
import { Card } from '../../../../core/ui/Card';
import { Pulse } from '../../../../core/ui/Pulse';
import { Text } from '../../../../core/ui/Text';
import { useTheme } from '../../../../core/ui/theme';
import { Button } from '../../../../device/components/Button';
import { Dialog } from '../../../../device/components/Dialog';
import { DevicePage } from '../../page/DevicePage';
import { useOnline } from '../../panel';
import { usePageWords } from '../../routes';
import { useTexts } from '../../texts';
import { useUpgrade } from './useUpgrade';

const usualMinutes = '5';

/** Which firmware the device has, which it could have, and how far it is on the way there. */
export function Firmware() {
  const t = useTexts();
  const say = usePageWords();
  const theme = useTheme();
  const isOnline = useOnline();
  const upgrade = useUpgrade();
  const { version, progress, start } = upgrade;
  const newer = version?.canBeUpgrade ? version.upgradeGeneralInfo : undefined;

  const confirm = () =>
    Dialog.show({
      content: say('info_updateTip').replace('**', usualMinutes),
      confirmText: say('info_update'),
      onConfirm: start,
    });

  return (
    <DevicePage
      title={say('info_deviceVersionUpdate')}
      mark={newer && <Badge fill={theme.danger} text={t('panel:newVersion')} />}
      isRestarting={Boolean(progress)}
      shows={{ ...upgrade, answer: version }}
      foot={
        newer && (
          <Pulse active={Boolean(progress)}>
            <Button onPress={confirm} disabled={Boolean(progress) || !isOnline}>
              {progress ? wordsOf(progress) : say('info_update')}
            </Button>
          </Pulse>
        )
      }
    >
      <Card style={styles.versions}>
        <Version name={say('info_currentVersion')} number={version?.version} />
        {newer ? (
          <>
            <Version name={say('info_latestVersion')} number={newer.version} />
            <Text size={14} dim style={styles.notes}>
              {newer.attention}
            </Text>
          </>
        ) : (
          <Text size={14} dim>
            {say('info_alreadyUpdatedTip')}
          </Text>
        )}
      </Card>
    </DevicePage>
  );

  function wordsOf({ isInstalling, percent }: { isInstalling?: boolean; percent: number }) {
    return isInstalling ? say('info_updating') : `${say('info_downloading')}  ${percentText(percent)}`;
  }
}

function Version({ name, number }: { name: string; number?: string }) {
  return (
    <View style={styles.version}>
      <Text size={14} dim>
        {name}
      </Text>
      <Text size={17}>{number}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  versions: { padding: 16, gap: 16 },
  version: { gap: 4 },
  notes: { lineHeight: 21 },
});
