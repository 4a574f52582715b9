/*
 * Sets up a card field for the form's `expiry`, with digits and the phone's own card expiry, and
 * builds its placeholder from the translated words for month and year.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useTexts } from '../../service/texts';
import { CardField } from './CardField';
import type { CardFormState } from './useCardForm';

export function ExpiryField({ form, style }: { form: CardFormState; style?: StyleProp<ViewStyle> }) {
  const t = useTexts();
  return (
    <CardField
      form={form}
      name="expiry"
      digits
      label={t('creditCardPay.str3')}
      placeholder={t('creditCardPay.expiryForm', {
        month: t('creditCardPay.str4'),
        year: t('creditCardPay.str5'),
      })}
      autoComplete="cc-exp"
      style={style}
    />
  );
}
