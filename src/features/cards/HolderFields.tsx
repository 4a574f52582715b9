/*
 * Lays out the fields for the cardholder's name and email and, where billing needs it, those for
 * the address with a country to choose. What is typed lives in the `form` of the caller, which the
 * fields share; a chosen country is written there too. The heading above the address opens a
 * dialog that says why it is asked for, and only whether that is open is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { ConfirmDialog } from '../../service/components/ConfirmDialog';
import { useTexts } from '../../service/texts';
import { addressHints } from './addressHints';
import { CardField } from './CardField';
import { CountryField } from './CountryField';
import type { Billing } from './useBilling';
import type { CardFormState } from './useCardForm';

/** Whose card it is, and their address where the law asks for it. */
export function HolderFields({
  form,
  billing,
  ids,
}: {
  form: CardFormState;
  /**
   * Without it, or while its `needsAddress` is false, the heading, the address fields, the country
   * and the dialog are all left out. Its own `country` is shown until the form has one.
   */
  billing?: Billing;
  /** By which the host's analytics know what can be pressed. */
  ids: Record<'why' | 'understood' | 'country', string>;
}) {
  const t = useTexts();
  const [asksWhy, setAsksWhy] = useState(false);
  // Spread first into each field, so that what follows can override it: the postal code brings its
  // own limit of 50 in place of 100.
  const field = { form, maxLength: 100 };
  return (
    <>
      <CardField
        {...field}
        name="fullName"
        label={t('creditCardPay.str8')}
        placeholder={t('creditCardPay.str8')}
        autoComplete="name"
        autoCapitalize="words"
      />
      <CardField
        {...field}
        name="email"
        label={t('creditCardPay.str9')}
        placeholder={t('creditCardPay.str10')}
        autoComplete="email"
        keyboardType="email-address"
        autoCapitalize="none"
      />
      {billing?.needsAddress && (
        <>
          <Touchable onPress={() => setAsksWhy(true)} elementId={ids.why} style={styles.heading}>
            <Text bold>{t('pay.billing.label')}</Text>
            <Icon name="info" size={18} />
          </Touchable>
          {addressFields.map(({ name, label, ...length }) => (
            <CardField
              key={name}
              {...field}
              {...length}
              {...addressHints[name]}
              name={name}
              label={t(label)}
            />
          ))}
          <CountryField
            label={t('pay.billing.label.country')}
            countries={billing.countries}
            // The cloud may write that of a saved card small.
            chosen={(form.values.country || billing.country).toUpperCase()}
            onChoose={(isoCode) => form.change('country', isoCode)}
            elementId={ids.country}
          />
          <ConfirmDialog
            visible={asksWhy}
            content={
              <View style={styles.reasons}>
                <Text>{t('pay.billing.tips1')}</Text>
                <Text>{t('pay.billing.tips2')}</Text>
                <Text>{t('pay.billing.tips3')}</Text>
              </View>
            }
            confirmId={ids.understood}
            onConfirm={() => setAsksWhy(false)}
          />
        </>
      )}
    </>
  );
}

/**
 * In the order in which they are shown. `as const` keeps each name a literal, by which its hint is
 * found in `addressHints`. The country isn't among them, as it is chosen from a list rather than
 * typed.
 */
const addressFields = [
  { name: 'line1', label: 'pay.billing.label.line1' },
  { name: 'line2', label: 'pay.billing.label.line2' },
  { name: 'city', label: 'pay.billing.label.city' },
  { name: 'state', label: 'pay.billing.label.state' },
  { name: 'postalCode', label: 'pay.billing.label.zipCode', maxLength: 50 },
] as const;

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 32, marginTop: 8 },
  reasons: { gap: 12 },
});
