import { host } from '../../../core/bridge/operations';
import { isAndroid } from '../../../core/phone/system';
import { useGoBack } from '../../../core/screen/useGoBack';
import { serviceConfig } from '../../../core/shell/serviceConfig';
import { tellFailure } from '../../../service/failures';
import { product } from '../product';
import { useNavigation } from '../routes';

/** The way out of the offer. On an iPhone that has just added the camera, there is no page below it but the host's home. */
export function useLeaveTrial() {
  const { canGoBack } = useNavigation();
  const goBack = useGoBack();
  const hasNothingBelow =
    !canGoBack() && !isAndroid() && serviceConfig.enterFrom === product().offersTrialAfter;
  return hasNothingBelow ? () => host.gotoAppIndex().catch(tellFailure) : goBack;
}
