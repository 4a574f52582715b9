import { t } from '../../../service/texts';
import type { GuideStep } from '../../plans/camera/Guide';

/** What a new user is told about the page of a protected camera. */
export const guideSteps = (): GuideStep[] => [
  {
    name: 'settings',
    title: t('guide.title.setting'),
    text: t('guide.info.setting'),
    elementId: 'QuvoUserGuide_settingNext_5c6991',
  },
  {
    name: 'plan',
    title: t('storageStrategy.title.strategyDetail'),
    text: t('guide.info.strategy'),
    elementId: 'QuvoUserGuide_strategyNext_698a77',
  },
  {
    name: 'data',
    title: t('common.data.view'),
    text: t('guide.info.dataView'),
    elementId: 'QuvoUserGuide_dataViewNext_b28735',
  },
  {
    name: 'detection',
    title: t('service.ai.detection'),
    text: t('guide.indo.aiDetection'),
    elementId: 'QuvoUserGuide_aiDetectionNext_52ee75',
  },
  {
    name: 'inspection',
    title: t('inspection.home.title'),
    text: t('guide.info.inspection'),
    elementId: 'QuvoUserGuide_inspectionNext_80a984',
  },
  {
    name: 'more',
    title: t('device.more.equity'),
    text: t('guide.info.moreEquity'),
    elementId: 'QuvoUserGuide_moreEquityComplete_328a08',
  },
];
