/*
 * Offers the purchase of a plan for a camera, with a price bubble above the button, and a voucher
 * button if the product has a route for it. Both buttons run through start, which reports the
 * click and then lets useWayToShop lead on. The price is the kept one until the cloud has
 * answered.
 */
import { StyleSheet, View } from 'react-native';
import { sendScreenClick } from '../../../core/reports/analytics';
import { useLoad } from '../../../core/screen/useLoad';
import { Button } from '../../../service/components/Button';
import { Footer } from '../../../service/components/Footer';
import { useTexts } from '../../../service/texts';
import { useKeptPlans } from '../planCache';
import { plansApi } from '../plansApi';
import { idOf, product } from '../product';
import type { ForOwnCamera } from '../routes';
import { PriceBubble } from './PriceBubble';
import { type Goal, type ShopDoor, useWayToShop } from './useWayToShop';

/** The ways to a plan: buying it, and a voucher where the product knows them. */
export function BuyBar({
  at,
  camera,
  onMobileData,
  screenName,
  clickName = screenName,
  subscribeId = idOf(`${at}.subscribe`),
}: {
  /**
   * Goes to useWayToShop and also forms the element ids, so bars at different doors can be told
   * apart.
   */
  at: ShopDoor;
  camera: ForOwnCamera;
  onMobileData?: boolean;
  /** For the host's analytics. */
  screenName: string;
  clickName?: string;
  /**
   * Replaces the id that is otherwise derived from the door.
   */
  subscribeId?: string;
}) {
  const t = useTexts();
  // The two buttons are held back differently: busy disables the voucher, while buying depends on
  // canBuy and merely shows busy.
  const { busy, go, canBuy } = useWayToShop({ at, camera, onMobileData });
  const kept = useKeptPlans(({ cheapest }) => cheapest);
  const { answer } = useLoad(() => plansApi.getOffers(camera), { about: camera.deviceId });
  // Once there is an answer it decides alone: an empty list removes the bubble and does not bring
  // the kept offer back.
  const offer = answer ? answer.cheapList?.[0] : kept;

  // The goal says where to go, while what is just the ending of the reported element name.
  const start = (goal: Goal, what: string) => {
    sendScreenClick({ v_element_id: `${clickName}_${what}`, v_screen_name: screenName });
    go(goal);
  };

  return (
    <Footer style={styles.bar}>
      {product().routes.voucher && (
        <Button
          type="ghost"
          disabled={busy}
          onPress={() => start('voucher', 'CardUse')}
          elementId={idOf(`${at}.voucher`)}
          style={styles.button}
        >
          {t('button.gift')}
        </Button>
      )}
      <View style={[styles.button, styles.sale]}>
        {canBuy && offer && <PriceBubble offer={offer} />}
        <Button
          disabled={!canBuy}
          busy={busy}
          onPress={() => start('shop', 'Subscribe')}
          elementId={subscribeId}
        >
          {t('button.buy')}
        </Button>
      </View>
    </Footer>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 12,
    paddingTop: 12,
  },
  // They share the width by what they hold.
  button: { flexGrow: 1 },
  sale: { flexShrink: 1 },
});
