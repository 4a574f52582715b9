/*
 * Takes the details of a new card and hands them on to pay an order or to change the card of a
 * subscription. The form keeps the values and their checks, the billing facts decide whether an
 * address is needed, and useNewCard does the sending and holds the error. This component ties them
 * together: it decides whether the card is to be remembered, when a step back needs a question,
 * and which failure stays visible on the form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { wasShown } from '../../core/screen/failures';
import { useLoad } from '../../core/screen/useLoad';
import { useUnsaved } from '../../core/screen/useUnsaved';
import { Checkbox } from '../../core/ui/Checkbox';
import { Icon } from '../../core/ui/Icon';
import { Text } from '../../core/ui/Text';
import { pageMargin } from '../../core/ui/window';
import { colors } from '../../service/colors';
import { Button } from '../../service/components/Button';
import { Footer } from '../../service/components/Footer';
import { PaymentErrorDialog } from '../../service/components/PaymentErrorDialog';
import { Screen } from '../../service/components/Screen';
import { showDialog } from '../../service/components/showDialog';
import { useTexts } from '../../service/texts';
import { paymentApi } from '../payment/paymentApi';
import { BrandMark } from './BrandMark';
import { allBrands } from './brands';
import { CardField } from './CardField';
import { emptyForm } from './cardForm';
import { readCardNumber } from './cardNumber';
import { ExpiryField } from './ExpiryField';
import { HolderFields } from './HolderFields';
import { useNavigation, useParams } from './routes';
import { useBilling } from './useBilling';
import { useCardForm } from './useCardForm';
import { useNewCard } from './useNewCard';

/** Takes a new card, to pay an order with it or a subscription from now on. */
export function CardPay() {
  const t = useTexts();
  const { canGoBack } = useNavigation();
  const task = useParams<'QuvoProtectCardPay'>();
  const isPayment = task.type !== 'change';
  // The card list passes false when it is full; whoever opens the form without saying anything may
  // save the card.
  const canSave = task.canSave ?? true;
  const [saves, setSaves] = useState(true);
  const { billing, know } = useBilling();
  // Until the billing facts have come, no address is demanded. For that reason know goes along to
  // useNewCard, so that a press can ask for them again before anything is sent.
  const form = useCardForm(emptyForm, { number: true, address: billing?.needsAddress ?? false });
  // Read from the number on each render, so the brand's mark and the hint for a three-digit code
  // follow the typing.
  const { brand, codeLength } = readCardNumber(form.values.number);
  // A change of subscription has no order to fetch, so the load yields undefined there. It is
  // undefined for a payment too until the answer has come.
  const { answer: order } = useLoad(
    async () => (isPayment ? paymentApi.getOrderDetail({ orderNo: task.orderNo }) : undefined),
    { once: true },
  );
  // Both conditions are needed: the tick starts as true and stays so when the checkbox is not
  // shown. With a full list that gives false && true, and the card is not kept.
  const card = useNewCard({ task, order, form, know, saves: canSave && saves });
  // Who has read that there was no answer may have changed the card all the same.
  const hasFailed = card.error !== undefined && (isPayment || !wasShown(card.error));

  // The request is asked first, as it may deal with the step back itself. After that the user
  // leaves without a question if no screen lies behind, or if a subscription's form is unchanged.
  // A payment with a screen behind it asks even when nothing was typed.
  useUnsaved(true, (leave) => {
    if (card.turnBack()) return;
    if (!canGoBack() || (!isPayment && !form.isChanged)) return leave();
    showDialog({
      content: t('stripe.change.backConfirm'),
      cancelId: 'QuvoProtectCardPay_cancelExit_3d555d',
      confirmId: 'QuvoProtectCardPay_exit_ec1f4d',
      // Leaving is reported only once the user has confirmed it, and only for a payment; the ways
      // out above that skip the question report nothing.
      onConfirm() {
        if (isPayment) card.reportLeaving();
        leave();
      },
    });
  });

  // The button is not disabled while fields are empty, because the press is what brings out the
  // notes on missing ones.
  return (
    <Screen
      color={colors.white}
      header={{ title: t(isPayment ? 'page.title.Creditpay' : 'page.title.subscribe') }}
      scrollViewProps={{ contentContainerStyle: styles.form }}
      foot={
        <Footer plain style={styles.foot}>
          <Button onPress={card.send} elementId="QuvoProtectCardPay_confirm_95382b">
            {t(isPayment ? 'myService.order.toPay' : 'button.ok')}
          </Button>
        </Footer>
      }
    >
      <Text size={20} bold role="heading">
        {t('creditCardPay.str1')}
      </Text>
      <View style={styles.brands}>
        {allBrands.map((each) => (
          <BrandMark key={each} brand={each} />
        ))}
      </View>
      <CardField
        form={form}
        name="number"
        digits
        label={t('creditCardPay.str2')}
        placeholder={t('creditCardPay.str2')}
        autoComplete="cc-number"
        end={brand && <BrandMark brand={brand} />}
      />
      <View style={styles.row}>
        <ExpiryField form={form} style={styles.expiry} />
        <CardField
          form={form}
          name="code"
          digits
          label={t('creditCardPay.str6')}
          placeholder={codeLength === 3 ? t('creditCardPay.str7') : undefined}
          autoComplete="cc-csc"
          end={<Icon name="payCard" size={20} color={colors.secondaryTip} />}
          style={styles.code}
        />
      </View>
      <HolderFields
        form={form}
        billing={billing}
        ids={{
          why: 'QuvoProtectCardPay_showBillingTips_299a8a',
          understood: 'QuvoProtectCardPay_billingTips_cd0661',
          country: 'QuvoProtectCardPay_setCountry_4173d0',
        }}
      />
      {canSave && (
        <View style={styles.save}>
          <Checkbox checked={saves} onChange={setSaves} elementId="QuvoProtectCardPay_chooseSave_82cf3e">
            <Text size={14} style={styles.words}>
              {t('stripe.saveCard.button')}
            </Text>
          </Checkbox>
          <Text size={12} dim>
            {t('stripe.saveCard.tips')}
          </Text>
        </View>
      )}
      {!isPayment && (
        <Text size={12} dim>
          {t('stripe.changeSubscription.tips')}
        </Text>
      )}
      {hasFailed && (
        <View style={styles.failure}>
          <Icon name="warning" size={18} color={[colors.error]} />
          <Text size={14} color={colors.error} style={styles.words}>
            {t(isPayment ? 'payResult.failInfo' : 'common.operateFail')}
          </Text>
        </View>
      )}
      <PaymentErrorDialog error={card.error} openOrders={card.openOrders} />
    </Screen>
  );
}

/**
 * The flex on words makes a text fill the rest of its row, so that it wraps beside the checkbox or
 * the warning icon instead of running past the edge.
 */
const styles = StyleSheet.create({
  form: { gap: 18, padding: pageMargin },
  brands: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  row: { flexDirection: 'row', gap: 12 },
  expiry: { flex: 1 },
  code: { flex: 1 },
  save: { gap: 6, marginTop: 6 },
  words: { flex: 1, lineHeight: 20 },
  failure: { flexDirection: 'row', gap: 8 },
  foot: { paddingTop: 12 },
});
