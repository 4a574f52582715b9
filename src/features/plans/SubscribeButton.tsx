import { Button } from '../../service/components/Button';
import { useTexts } from '../../service/texts';
import { useBuying } from './useBuying';
import { useCanBuy } from './useCanBuy';

/** The way to the shop from a page about plans. */
export function SubscribeButton({
  elementId,
  ...buying
}: Parameters<typeof useBuying>[0] & { elementId?: string }) {
  const t = useTexts();
  const canBuy = useCanBuy();
  const { busy, go } = useBuying(buying);
  return (
    <Button disabled={!canBuy} busy={busy} onPress={() => go('shop')} elementId={elementId}>
      {t('button.buy')}
    </Button>
  );
}
