import { Button } from '../../../service/components/Button';
import { useTexts } from '../../../service/texts';
import { useNavigation } from '../routes';
import { useWayToShop } from './useWayToShop';

/** The way to the shop from a page about plans, and where it is offered, to those that wait already. */
export function SubscribeButton({
  elementId,
  stockId,
  ...way
}: Parameters<typeof useWayToShop>[0] & {
  elementId?: string;
  /** Names the way to the stock in the host's analytics. Without it there is none. */
  stockId?: string;
}) {
  const t = useTexts();
  const { navigate } = useNavigation();
  const { busy, go, canBuy, hasStock } = useWayToShop(way);
  return (
    <>
      <Button disabled={!canBuy} busy={busy} onPress={() => go('shop')} elementId={elementId}>
        {t('button.buy')}
      </Button>
      {stockId && hasStock && (
        <Button type="text" onPress={() => navigate('stock', way.camera)} elementId={stockId}>
          {t('common.unused')}
        </Button>
      )}
    </>
  );
}
