import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { t, useTexts } from '../../../service/texts';
import { Guide, type GuideStep } from '../../plans/camera/Guide';
import { isRunning } from '../../plans/cameras';
import { StockReminder } from '../../plans/own/StockReminder';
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
  const t = useTexts();
  const { navigate } = useNavigation();
  const [guides, setGuides] = useState(false);
  const [reminds, setReminds] = useState(false);
  const told = useRef({ guide: false, stock: false }).current;
  const isInFront = useIsFocused();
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
      hasStock(triple).then(setReminds, () => undefined);
    }
  }, [service]);

  return (
    <>
      {guides && <Guide steps={guideSteps()} onDone={() => setGuides(false)} />}
      {isServed && !guides && <NewRight />}
      <StockReminder
        visible={reminds && isInFront}
        confirmText={t('button.enablePlan')}
        cancelText={t('button.Later')}
        confirmId="QuvoProtectServiceDetail_unusedTip_enable_57197b"
        cancelId="QuvoProtectServiceDetail_unusedTip_close_2d4d4a"
        onUse={() => navigate('stock', camera)}
        onClose={(notAgain) => {
          setReminds(false);
          if (notAgain) serviceApi.remindLater(triple).catch(() => undefined);
        }}
      />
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
