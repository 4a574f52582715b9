import { useBackKey } from '../../../core/screen/useBackKey';
import { useCamera } from '../../plans/useCamera';
import { useNavigation, useParams } from '../routes';

/** Who comes here from a payment goes back to what they have paid for, not to the payment. */
export function useAfterPurchase() {
  const camera = useCamera();
  const { from, devices = [] } = useParams<'QuvoInspectionHome'>();
  const { reset } = useNavigation();
  const hasPaid = from === 'payResult';
  const goBack = () =>
    reset({
      index: 0,
      routes: [
        devices.length > 1
          ? { name: 'QuvoProtectIndex', params: {} }
          : { name: 'QuvoProtectServiceDetail', params: camera },
      ],
    });
  useBackKey(hasPaid, goBack);
  return hasPaid ? goBack : undefined;
}
