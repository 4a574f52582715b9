/*
 * Renders one saved card as two neighbouring touch areas, a radio that chooses it and a button
 * that opens it for correction. It keeps no state: the list says which card is chosen and is
 * called back on a press. The visible lines and the spoken label are built from the same facts,
 * and a fact that is not known is left out of both.
 */
import { StyleSheet, View } from 'react-native';
import { listText } from '../../core/language/commonTexts';
import { Card } from '../../core/ui/Card';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { colors } from '../../service/colors';
import { useTexts } from '../../service/texts';
import type { SavedCard } from '../payment/cardCalls';
import { nameOf } from './brands';
import { CardName } from './CardName';
import { expiryText } from './expiry';

/** One of the saved cards, to be chosen or corrected. */
export function CardRow({
  card,
  chosen,
  isCurrent,
  onChoose,
  onEdit,
}: {
  card: SavedCard;
  chosen: boolean;
  /** The subscription is paid by it now. */
  isCurrent: boolean;
  onChoose: () => void;
  onEdit: () => void;
}) {
  const t = useTexts();
  const { name: brand } = nameOf(card);
  const expiry = expiryText(card);
  // An unknown payWay becomes an empty string, which the conditions below treat as no digits.
  const { payWay: digits = '' } = card;
  const expires = expiry && t('service.time.expiry', { date: expiry });
  // The full sentence needs both digits and expiry. Otherwise the known parts are listed: a Visa
  // without an expiry reads "Visa, 4242".
  const spoken =
    digits && expiry
      ? t('stripe.card.spoken', { brand, digits, expiry })
      : listText([brand, digits, expires].filter(Boolean));
  // Shown on the card and also put into the label, so that it is spoken as well as seen.
  const current = t('stripe.card.currentCard');
  return (
    <Card style={styles.card}>
      <Touchable
        onPress={onChoose}
        elementId="QuvoProtectCardList_selectCard_ad2e66"
        role="radio"
        aria-checked={chosen}
        label={isCurrent ? t('common_named_value', { name: current, value: spoken }) : spoken}
        style={styles.choice}
      >
        <Icon name={chosen ? 'checked' : 'unchecked'} size={24} />
        <View style={styles.facts}>
          <CardName card={card} />
          {expires && (
            <Text size={13} dim>
              {expires}
            </Text>
          )}
          {isCurrent && (
            <Text size={12} bold color={colors.theme}>
              {current}
            </Text>
          )}
        </View>
      </Touchable>
      <Touchable
        onPress={onEdit}
        elementId="QuvoProtectCardList_updateCard_03b0fe"
        label={digits ? t('stripe.card.edit', { digits }) : t('stripe.card.editUnknown')}
        style={styles.edit}
      >
        <Icon name="edit" size={22} />
      </Touchable>
    </Card>
  );
}

/**
 * Stretching makes the edit area as tall as the card, and its width of 52 gives the icon of 22
 * room to be hit.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'stretch' },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16 },
  facts: { flex: 1, gap: 6 },
  edit: { width: 52, alignItems: 'center', justifyContent: 'center' },
});
