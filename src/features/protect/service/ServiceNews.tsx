import { useEffect, useRef, useState } from 'react';
import { t } from '../../../service/texts';
import { Guide, type GuideStep } from '../../plans/camera/Guide';
import { isRunning } from '../../plans/cameras';
import { remindOfStock } from '../../plans/own/remindOfStock';
import { hasStock } from '../../plans/own/stock';
import type { CameraService } from '../../plans/records';
import { type ForOwnCamera, useNavigation } from '../../plans/routes';
import { NewRight } from './NewRight';
import { serviceApi } from './serviceApi';

/** What the page shows unasked, each once while it lives: a guide, a new right, or plans that wait for a camera. */
export function ServiceNews({
  service,
  camera,
}: {
  /** As the cloud has just told it. */
  service: CameraService;
  camera: ForOwnCamera & { deviceId: string };
}) {
  const { navigate, isFocused } = useNavigation();
  const [guides, setGuides] = useState(false);
  const told = useRef({ guide: false, stock: false }).current;
  const isServed = isRunning(service);
  const { velkaroPaasFlag, ...triple } = camera;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what the cloud tells anew is news
  useEffect(() => {
    if (isServed && service.guideFlag && !told.guide) {
      told.guide = true;
      serviceApi.closeGuide().catch(() => undefined);
      setGuides(true);
    }
    if (!isServed && service.popRemind && !told.stock) {
      told.stock = true;
      remind().catch(() => undefined);
    }
  }, [service]);

  async function remind() {
    if (!(await hasStock(triple))) return;
    // Who has gone elsewhere meanwhile is reminded on coming back.
    told.stock = isFocused();
    if (!told.stock) return;
    const choices = {
      confirmText: t('button.enablePlan'),
      cancelText: t('button.Later'),
      confirmId: 'QuvoProtectServiceDetail_unusedTip_enable_57197b',
      cancelId: 'QuvoProtectServiceDetail_unusedTip_close_2d4d4a',
    };
    if (await remindOfStock(choices, () => serviceApi.remindLater(triple))) navigate('stock', camera);
  }

  return (
    <>
      {guides && <Guide steps={guideSteps()} onDone={() => setGuides(false)} />}
      {isServed && !guides && <NewRight />}
    </>
  );
}

/** What a new user is told about the page of a protected camera. */
const guideSteps = (): GuideStep[] => [
  { part: 'settings', title: t('guide.title.setting'), text: t('guide.info.setting') },
  { part: 'plan', title: t('storageStrategy.title.strategyDetail'), text: t('guide.info.strategy') },
  { part: 'data', title: t('common.data.view'), text: t('guide.info.dataView') },
  { part: 'detection', title: t('service.ai.detection'), text: t('guide.indo.aiDetection') },
  { part: 'inspection', title: t('inspection.home.title'), text: t('guide.info.inspection') },
  { part: 'more', title: t('device.more.equity'), text: t('guide.info.moreEquity') },
];
