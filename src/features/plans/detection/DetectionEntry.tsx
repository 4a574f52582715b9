import type { DeviceTriple } from '../../../core/bridge/hostRecords';
import { useTask } from '../../../core/screen/useTask';
import type { PictureName } from '../../../pictures/names';
import { confirmed } from '../../../service/components/showDialog';
import { tellFailure } from '../../../service/failures';
import { useTexts } from '../../../service/texts';
import { EntryCard } from '../camera/EntryCard';
import { idOf, product } from '../product';
import { useNavigation } from '../routes';
import { say } from '../words';

/** The way to what the AI has found. Where it has nothing to look at, that leads to the settings instead. */
export function DetectionEntry({
  camera,
  picture,
  children,
}: {
  camera: DeviceTriple & { velkaroPaasFlag?: boolean };
  picture: PictureName;
  children: string;
}) {
  const t = useTexts();
  const { push, isFocused } = useNavigation();
  const { busy, ask } = useTask();
  const { velkaroPaasFlag, ...triple } = camera;

  async function whyIdle() {
    const { switches, needsSwitches } = product();
    const { keeps, ai } = await switches.getSwitches(triple);
    if (keeps === false) return t('service.cloudstorage.content');
    return needsSwitches && ai.every(({ on }) => !on) ? t('service.aidistinguish.content') : undefined;
  }

  const go = () =>
    ask(async () => {
      const reason = await whyIdle();
      if (!isFocused()) return;
      if (!reason) return push('detection', camera);
      // What was asked for is known: nothing is waited for while the user reads.
      offerSettings(reason);
    }, tellFailure);

  async function offerSettings(content: string) {
    const isMeant = await confirmed({
      title: say('notice'),
      content,
      confirmText: t('button.setting'),
      cancelId: idOf('service.detection.cancel'),
      confirmId: idOf('service.detection.settings'),
    });
    if (isMeant) push('settings', triple);
  }

  return (
    <EntryCard
      part="detection"
      picture={picture}
      title={say('detection')}
      busy={busy}
      onPress={go}
      elementId={idOf('service.detection')}
    >
      {children}
    </EntryCard>
  );
}
