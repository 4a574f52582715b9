import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Guide, type GuideStep } from '../../plans/camera/Guide';
import { snapshotsApi } from '../snapshotsApi';
import { t } from '../texts';

/** Explains the page to a user who sees one for the first time. */
export function SnapshotsGuide() {
  const [isWanted, setWanted] = useState(false);
  // The cloud says so once: who has gone elsewhere meanwhile finds the guide on coming back.
  const isInFront = useIsFocused();

  useEffect(() => {
    snapshotsApi.wantsGuide().then(setWanted, () => undefined);
  }, []);

  return isWanted && isInFront && <Guide steps={guideSteps()} onDone={() => setWanted(false)} />;
}

const guideSteps = (): GuideStep[] => [
  { part: 'settings', title: t('glintra_beginner_guidance_settings'), text: t('guide.info.setting') },
  { part: 'plan', title: t('storageStrategy.title.strategyDetail'), text: t('guide.info.strategy') },
  {
    part: 'data',
    title: t('glintra_beginner_guidance_cloud_picture_overview'),
    text: t('glintra_beginner_guidance_cloud_picture_overview_tips'),
  },
  {
    part: 'detection',
    title: t('glintra_benefits_ai_image_recognition'),
    text: t('glintra_beginner_guidance_ai_image_recognition_tips'),
  },
  {
    part: 'recordings',
    title: t('service.SDcard.download'),
    text: t('glintra_beginner_guidance_sd_recordings_download_tips'),
  },
];
