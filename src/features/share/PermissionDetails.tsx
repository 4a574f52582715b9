import { StyleSheet, View } from 'react-native';
import { host } from '../../core/bridge/operations';
import { failureOf, wasLost } from '../../core/screen/failures';
import { useLoad } from '../../core/screen/useLoad';
import { useTask } from '../../core/screen/useTask';
import { appStore } from '../../core/shell/deviceApp';
import { Card } from '../../core/ui/Card';
import { Image } from '../../core/ui/Image';
import { PageTitle } from '../../core/ui/PageTitle';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
import { Button } from '../../device/components/Button';
import { Foot } from '../../device/components/Foot';
import { GlyphPicture } from '../../device/components/GlyphPicture';
import { Screen } from '../../device/components/Screen';
import { tellFailure } from '../../device/failures';
import { DeviceCard } from '../../device/shares/DeviceCard';
import { RightTile } from '../../device/shares/RightTile';
import { codes } from './codes';
import { useDevice } from './device';
import { invitedApi, shareApi } from './shareApi';
import { readAccess } from './sharedDevice';
import { useTexts } from './texts';

const refusals = {
  [codes.tooManyRequests]: 'deviceshare_neterror_14204',
  [codes.codeExpired]: 'deviceshare_neterror_14207',
  [codes.deviceGone]: 'deviceshare_neterror_12100',
  [codes.requestPending]: 'deviceshare_neterror_14210',
  [codes.alreadyShared]: 'deviceshare_interaccount_already_shared',
  [codes.deviceInHome]: 'deviceshare_add_device_home_already_added_toast',
  [codes.memberOfHome]: 'deviceshare_message_personal_join_home_already_joined_toast',
} as const;

const wasRefused = (reason: unknown) => String(failureOf(reason).code) in refusals;

const networkFailed = 'deviceshare_neterror_toast';

/** What somebody shares with the user. After an owner's code was scanned, the user asks for it here. */
export function PermissionDetails() {
  const t = useTexts();
  const theme = useTheme();
  const device = useDevice();
  const sharedId = appStore.useStore(({ app }) => app.extendParam.sharedId as string | undefined);
  const language = appStore.useStore(({ app }) => app.language);
  const { answer, loading, failed, reason, reload } = useLoad(() => readAccess(device, sharedId), {
    once: true,
  });
  const { deviceName, ownerNickname = '', ownerUserIcon, functions = '', tiles = [] } = answer ?? {};
  const model = answer?.deviceModelName;
  const { answer: modelPicture } = useLoad(
    async () => model && shareApi.getModelPicture(model, language === 'zh_CN' ? 'zh' : language),
    { about: model, once: true },
  );
  const { busy, run } = useTask();

  const whyRefused = (refusal: unknown) => {
    const text = wasLost(refusal)
      ? networkFailed
      : refusals[failureOf(refusal).code as keyof typeof refusals];
    return text && t(text);
  };

  const ask = (code: string) =>
    run(
      async () => {
        await invitedApi.requestAccess(device, code, functions);
        host.shareCodeApplySuccess().catch(() => undefined);
      },
      (refusal) => tellFailure(refusal, whyRefused(refusal)),
    );

  return (
    <Screen
      loading={loading || busy}
      failed={failed}
      reason={reason}
      why={sharedId && whyRefused(reason)}
      scene={wasRefused(reason) ? 'gone' : undefined}
      onRetry={reload}
      foot={
        sharedId && (
          <Foot>
            <Button
              onPress={() => ask(sharedId)}
              disabled={!answer}
              elementId="beShareDevice_applyShareDevice_101013"
            >
              {t('deviceshare_sharepermissions_request_access')}
            </Button>
          </Foot>
        )
      }
    >
      <PageTitle>{t('shared_device')}</PageTitle>
      <DeviceCard
        name={deviceName}
        picture={{
          uri: answer?.icon || modelPicture || undefined,
          name: 'defaultDeviceIcon',
          glyph: 'camera',
        }}
        note={
          answer && (
            <View style={styles.owner}>
              <GlyphPicture uri={ownerUserIcon} name="defaultUserIcon" glyph="person" size={15} round />
              <Text size={13} color={theme.subText} numberOfLines={1} style={styles.ownerName}>
                {t('deviceshare_sharepermissions_shared_by', { name: ownerNickname })}
              </Text>
            </View>
          )
        }
      />
      <Card style={styles.access}>
        <Image name="permissionBG" size={96} mirrors fallback={null} style={styles.decoration} />
        <Text size={17} bold role="heading">
          {t('deviceshare_sharepermissions_shared_access')}
        </Text>
        <View style={styles.tiles}>
          {tiles.map(({ id, title, picture }) => (
            <RightTile key={id} title={title} picture={picture} />
          ))}
        </View>
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({
  owner: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  ownerName: { flexShrink: 1 },
  access: { marginVertical: pageMargin, padding: 16, gap: 20 },
  decoration: { position: 'absolute', top: 0, end: 0 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 18 },
});
