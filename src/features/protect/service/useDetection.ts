import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { useTask } from '../../../core/screen/useTask';
import { confirmed } from '../../../service/components/showDialog';
import { tellFailure } from '../../../service/failures';
import { t } from '../../../service/texts';
import { useNavigation } from '../routes';
import { switchesApi } from '../switchesApi';

/** The way to what the AI has found. Where it is switched off, that leads to the settings instead. */
export function useDetection(camera: DeviceTriple & { velkaroPaasFlag?: boolean }) {
  const { push } = useNavigation();
  const { busy, ask } = useTask();
  const { velkaroPaasFlag, ...triple } = camera;

  const open = () =>
    ask(async () => {
      const { keepsRecordings, ai } = await switchesApi.getSwitches(triple);
      const isOff = !keepsRecordings || ai.every(({ on }) => !on);
      if (!isOff) return push('QuvoProtectAIDetection', camera);
      const isMeant = await confirmed({
        content: t(keepsRecordings ? 'service.aidistinguish.content' : 'service.cloudstorage.content'),
        confirmText: t('button.setting'),
        cancelId: 'QuvoProtectServiceDetail_cancelai_2d4d4a',
        confirmId: 'QuvoProtectServiceDetail_confirmSetting_57197b',
      });
      if (isMeant) push('QuvoProtectSetting', triple);
    }, tellFailure);

  return { busy, open };
}
