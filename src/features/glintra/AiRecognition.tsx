import { host } from '../../core/bridge/operations';
import { dayOf } from '../../core/language/dates';
import { tellFailure } from '../../service/failures';
import { DetectionPage } from '../plans/detection/DetectionPage';
import { useCamera } from '../plans/useCamera';
import { snapshotsApi } from './snapshotsApi';
import { useTexts } from './texts';

/** What the AI looks for on a camera's snapshots, and what it has found today. */
export function AiRecognition() {
  const t = useTexts();
  const camera = useCamera();
  return (
    <DetectionPage
      api={snapshotsApi}
      title={t('glintra_benefits_ai_image_recognition')}
      text={t('glintra_settings_ai_image_recognition_explain')}
      switchId="Glintra_AiImageRecognition_aiDetectionShow_8256da"
      findId="Glintra_AiImageRecognition_aiDetectionData_37a466"
      onOpen={({ event }) =>
        host.openAIbum({ ...camera, queryDate: dayOf(new Date()), querySubType: [event] }).catch(tellFailure)
      }
    />
  );
}
