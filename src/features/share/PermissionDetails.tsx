import { StyleSheet } from 'react-native';
import { host } from '../../core/bridge/operations';
import { requestOnce } from '../../core/screen/answerOrFindOut';
import { failureOf, isOffline } from '../../core/screen/failures';
import { useLoad } from '../../core/screen/useLoad';
import { useTask } from '../../core/screen/useTask';
import { appStore } from '../../core/shell/deviceApp';
import { Card } from '../../core/ui/Card';
import { pageMargin } from '../../core/ui/window';
import { Button } from '../../device/components/Button';
import { FailedRow } from '../../device/components/FailedRow';
import { Screen } from '../../device/components/Screen';
import { tellFailure } from '../../device/failures';
import { DeviceCard } from '../../device/shares/DeviceCard';
import { GivenRights } from '../../device/shares/GivenRights';
import { OwnerLine } from '../../device/shares/OwnerLine';
import { codes } from './codes';
import { useDevice } from './device';
import { invitedApi, shareApi } from './shareApi';
import { readAccess, readRights } from './sharedDevice';
import { useTexts } from './texts';

const refusals = {
  [codes.tooManyRequests]: 'share:tooManyRequests',
  [codes.codeExpired]: 'deviceshare_neterror_14207',
  [codes.deviceGone]: 'deviceshare_neterror_12100',
  [codes.requestPending]: 'deviceshare_neterror_14210',
  [codes.alreadyShared]: 'deviceshare_interaccount_already_shared',
  [codes.deviceInHome]: 'component:add_device_home_already_added_toast',
  [codes.memberOfHome]: 'component:message_personal_join_home_already_joined_toast',
} as const;

const wasRefused = (reason: unknown) => String(failureOf(reason).code) in refusals;

const networkFailed = 'deviceshare_neterror_toast';

/** What somebody shares with the user. After an owner's code was scanned, the user asks for it here. */
export function PermissionDetails() {
  const t = useTexts();
  const device = useDevice();
  const sharedId = appStore.useStore(({ app }) => app.extendParam.sharedId as string | undefined);
  const language = appStore.useStore(({ app }) => app.language);
  const access = useLoad(() => readAccess(device, sharedId), { once: true });
  const { answer, loading, reason } = access;
  const { deviceName, ownerNickname = '', ownerUserIcon, functions = '' } = answer ?? {};
  const rights = useLoad(async () => answer && readRights(device, answer), { about: answer, once: true });
  const model = answer?.deviceModelName;
  const { answer: modelPicture } = useLoad(
    async () => model && shareApi.getModelPicture(model, language === 'zh_CN' ? 'zh' : language),
    { about: model, once: true },
  );
  const { busy, run } = useTask();

  const whyRefused = (refusal: unknown) => {
    const text = isOffline(refusal)
      ? networkFailed
      : refusals[failureOf(refusal).code as keyof typeof refusals];
    return text && t(text);
  };

  const ask = (code: string) =>
    run(
      async () => {
        await requestOnce(
          () => invitedApi.requestAccess(device, code, functions),
          (refusal) => failureOf(refusal).code === codes.requestPending,
        );
        host.shareCodeApplySuccess().catch(() => undefined);
      },
      (refusal) => tellFailure(refusal, whyRefused(refusal)),
    );

  return (
    <Screen
      title={t('shared_device')}
      loading={loading || rights.loading || busy}
      shows={access}
      why={sharedId && whyRefused(reason)}
      scene={wasRefused(reason) ? 'gone' : undefined}
      foot={
        sharedId && (
          <Button
            onPress={() => ask(sharedId)}
            disabled={!answer}
            elementId="beShareDevice_applyShareDevice_101013"
          >
            {t('deviceshare_sharepermissions_request_access')}
          </Button>
        )
      }
    >
      <DeviceCard
        name={answer && (deviceName ?? '')}
        picture={{
          uri: answer?.icon || modelPicture || undefined,
          name: 'defaultDeviceIcon',
          glyph: 'camera',
        }}
        note={
          answer && (
            <OwnerLine picture={ownerUserIcon}>
              {t('deviceshare_sharepermissions_shared_by', { name: ownerNickname })}
            </OwnerLine>
          )
        }
      />
      {rights.failed ? (
        <Card style={styles.unread}>
          <FailedRow of={rights} />
        </Card>
      ) : (
        <GivenRights title={t('deviceshare_sharepermissions_shared_access')} rights={rights.answer ?? []} />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ unread: { marginVertical: pageMargin } });
