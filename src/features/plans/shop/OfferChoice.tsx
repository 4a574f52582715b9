import { StyleSheet, View } from 'react-native';
import { Switch } from '../../../core/ui/Switch';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { planNameOf } from '../../../service/planLengths';
import { useTexts } from '../../../service/texts';
import { BlockTitle } from '../BlockTitle';
import { idOf, type PlanElement, product } from '../product';
import type { Goods } from '../records';
import { CameraOption } from './CameraOption';
import { alternatives, type ForSale, type Wish } from './forSale';
import { OfferOption } from './OfferOption';

/** How long a plan lasts, whether it renews itself, and for how many cameras: each choice with what is sold beside it. */
export function OfferChoice({
  offers,
  goods,
  chosen,
  onChoose,
  isForAccount,
}: {
  offers: readonly ForSale[];
  goods: Goods;
  chosen: ForSale;
  onChoose: (change: Wish) => void;
  /** Nobody knows yet which cameras it will cover. */
  isForAccount: boolean;
}) {
  const t = useTexts();
  const { levelChoice } = product();
  const renewals = alternatives(offers, chosen, 'renews');
  const lenses = Number(goods.multiView) || 0;
  const renewalNote = chosen.renews && <Note>{t('good.renewInfo')}</Note>;

  const tiles = (
    choice: 'serviceTime' | 'level',
    textOf: (offer: ForSale) => string,
    elementId: PlanElement,
  ) => (
    <View style={styles.tiles}>
      {alternatives(offers, chosen, choice).map((offer) => {
        const isChosen = offer[choice] === chosen[choice];
        return (
          <OfferOption
            key={offer[choice]}
            level={offer.level}
            chosen={isChosen}
            onPress={() => onChoose({ [choice]: offer[choice] })}
            elementId={idOf(elementId)}
            style={styles.tile}
          >
            <Text size={15} bold={isChosen} align="center">
              {textOf(offer)}
            </Text>
          </OfferOption>
        );
      })}
    </View>
  );

  return (
    <View style={styles.choices}>
      <View style={styles.choice}>
        <BlockTitle>{t('myService.order.serviceTime')}</BlockTitle>
        {tiles('serviceTime', ({ serviceTime }) => planNameOf(serviceTime), 'shop.length')}
        {renewals.length < 2 && renewalNote}
      </View>
      {renewals.length > 1 && (
        <View style={styles.choice}>
          <View style={styles.renewal}>
            <View style={styles.words}>
              <BlockTitle>{t('service.type.autorenew')}</BlockTitle>
            </View>
            <Switch
              label={t('service.type.autorenew')}
              value={chosen.renews}
              onChange={(renews) => onChoose({ renews })}
              onColor={colors.success}
              elementId={idOf('shop.renewal')}
            />
          </View>
          {renewalNote}
        </View>
      )}
      {levelChoice && (
        <View style={styles.choice}>
          <BlockTitle>{levelChoice.title()}</BlockTitle>
          {tiles('level', ({ level }) => levelChoice.says(level, goods), 'shop.level')}
        </View>
      )}
      <View style={styles.choice}>
        <BlockTitle>{t('service_voucher_number_of_cameras')}</BlockTitle>
        {lenses > 0 && <Note>{t('service_device_subscribe_multiple_lens_device_tips', { lenses })}</Note>}
        {alternatives(offers, chosen, 'cameras').map((offer) => (
          <CameraOption
            key={offer.cameras}
            offer={offer}
            chosen={offer.cameras === chosen.cameras}
            warnsOfLenses={isForAccount && offer.cameras === 1}
            onPress={() => onChoose({ cameras: offer.cameras })}
          />
        ))}
      </View>
    </View>
  );
}

function Note({ children }: { children: string }) {
  return (
    <Text size={12} dim style={styles.note}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  choices: { gap: 24 },
  choice: { gap: 12 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  // Two beside each other, unless the words need more.
  tile: { flexGrow: 1, flexBasis: '40%' },
  renewal: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  note: { lineHeight: 17 },
});
