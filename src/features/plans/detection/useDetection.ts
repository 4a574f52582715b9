import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { useTask } from '../../../core/screen/useTask';
import { confirmed } from '../../../service/components/showDialog';
import { tellFailure } from '../../../service/failures';
import { type PlainText, t } from '../../../service/texts';
import { idOf } from '../product';
import { useNavigation } from '../routes';
import { say } from '../words';

/** The way to what the AI has found. Where it has nothing to look at, that leads to the settings instead. */
export function useDetection({
  camera: { deviceId, channelId, productId },
  whyOff,
  open,
}: {
  camera: DeviceTriple;
  /** What is switched off, if anything. */
  whyOff: () => Promise<PlainText | undefined>;
  open: () => void;
}) {
  const { push, isFocused } = useNavigation();
  const { busy, ask } = useTask();

  const go = () =>
    ask(async () => {
      const reason = await whyOff();
      if (!isFocused()) return undefined;
      if (!reason) return open();
      const isMeant = await confirmed({
        title: say('notice'),
        content: t(reason),
        confirmText: t('button.setting'),
        cancelId: idOf('service.detection.cancel'),
        confirmId: idOf('service.detection.settings'),
      });
      if (isMeant) push('settings', { deviceId, channelId, productId });
    }, tellFailure);

  return { busy, go };
}
