/*
 * Shows the saved cards as a radio group and uses the chosen one to pay an order or, when the type
 * is 'change', to pay a subscription from then on. A single load brings the cards together with
 * the order or the subscription's present card. The choice is held as an id and matched against
 * the cards that came last, so it survives a reload in another order. Paying goes through the bank
 * request, which also has the first say when the user leaves, while a change runs as a task that
 * ends by moving on.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendLogNew } from '../../core/reports/analytics';
import { useGoBack } from '../../core/screen/useGoBack';
import { useLoad } from '../../core/screen/useLoad';
import { useMoveOn } from '../../core/screen/useMoveOn';
import { useTask } from '../../core/screen/useTask';
import { useUnsaved } from '../../core/screen/useUnsaved';
import { Text } from '../../core/ui/Text';
import { pageMargin } from '../../core/ui/window';
import { Button } from '../../service/components/Button';
import { Footer } from '../../service/components/Footer';
import { PaymentErrorDialog } from '../../service/components/PaymentErrorDialog';
import { Screen } from '../../service/components/Screen';
import { tellFailure } from '../../service/failures';
import { useTexts } from '../../service/texts';
import type { SavedCard } from '../payment/cardCalls';
import { planFields } from '../payment/order';
import { paymentApi } from '../payment/paymentApi';
import { CardRow } from './CardRow';
import { type CardRoutes, useNavigation, useParams } from './routes';
import { offerForOthers, payByThisCard } from './subscriptionCard';
import { useBankRequest } from './useBankRequest';

/** The saved cards, one of which pays an order, or a subscription from now on. */
export function CardList() {
  const t = useTexts();
  const { navigate, setParams } = useNavigation();
  // The id of a card just saved is split off here, so that it is passed on neither to the load nor
  // to the screen for a new card.
  const { saved, ...task } = useParams<'QuvoProtectCardList'>();
  const { orderNo, strategyId, type } = task;
  const isPayment = type !== 'change';
  const list = useLoad(() => readCards(task), { forgets: true });
  const { answer } = list;
  const { cards = [], order, current } = answer ?? {};
  const [choice, setChoice] = useState(saved);
  // The user's choice comes first, then the card that pays the subscription now, then the first in
  // the list. If nothing was chosen and current is 'pm_4242' on the third card, the third is
  // chosen. An empty list leaves this undefined, which disables the button.
  const chosen =
    cards.find(({ id }) => id === choice) ??
    cards.find(({ paymentMethodId }) => paymentMethodId === current) ??
    cards[0];
  const request = useBankRequest();
  const { run } = useTask();
  const moveOn = useMoveOn();
  const goBack = useGoBack();

  // The initial state covers only the first render, so an id that arrives later is taken over
  // here. Clearing the parameter afterwards lets the same id count again when that card is saved a
  // second time; otherwise the effect would see no change.
  useEffect(() => {
    if (!saved) return;
    setChoice(saved);
    setParams({ saved: undefined });
  }, [saved, setParams]);

  useEffect(() => {
    // What was chosen for the user stays chosen as well, whatever order the cards come in next time.
    if (chosen) setChoice(chosen.id);
  }, [chosen]);

  // The last field carries the number of cards, not digits of one, and is 0 until the list has
  // loaded.
  const eventFields = { ...planFields(order), v_credit_card_number_last: cards.length };
  const report = (event: string, more?: object) => {
    if (isPayment) sendLogNew({ event_id: `v_credit_management_page_${event}`, ...eventFields, ...more });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time that the cards have come
  useEffect(() => {
    if (answer) report('view');
  }, [answer]);

  // A true result from turnBack means that the request deals with the step back itself, and leave
  // is then not called.
  useUnsaved(true, (leave) => request.turnBack() || leave());

  // The click is reported from the callback and not at the press, because the event carries the
  // failure tip that request.pay hands over.
  const pay = ({ paymentMethodId, cardBrand: v_credit_card_type }: SavedCard) =>
    request.run((own) =>
      request.pay(orderNo, { paymentMethodId }, own, (v_credit_failure_tip) =>
        report('pay_click', { v_credit_card_type, v_credit_failure_tip }),
      ),
    );

  // The order matters: the user's own subscription is changed first, and if that throws, the
  // others are not offered and the screen stays, with the failure told. Moving on waits until the
  // offer has been dealt with.
  const change = ({ paymentMethodId }: SavedCard) =>
    run(
      async () => {
        await payByThisCard({ orderNo, strategyId }, paymentMethodId);
        await offerForOthers(orderNo, paymentMethodId, {
          cancelId: 'QuvoProtectCardList_changeAllSubscribeCancel_f6a764',
          confirmId: 'QuvoProtectCardList_changeAllSubscribe_13e8c8',
        });
        moveOn(goBack);
      },
      (failure) => tellFailure(failure, t('common.operateFail')),
    );

  // With 4 cards a new one may still be saved, with 5 it can only be used once.
  function goToOther() {
    report('other_click');
    navigate('QuvoProtectCardPay', { ...task, canSave: cards.length < mostCards, source: 'cardList' });
  }

  const otherCard = `+ ${t('stripe.card.useOtherCard')}`;
  return (
    <Screen
      title={t('stripe.card.listName')}
      note={t('stripe.card.mostNum', { number: mostCards })}
      mark={<Text dim>{`${cards.length}/${mostCards}`}</Text>}
      titleFadesIn={false}
      header={{ title: t(isPayment ? 'page.title.Creditpay' : 'page.title.subscribe') }}
      shows={list}
      busy={list.loading}
      foot={
        <Footer>
          <Button
            disabled={!chosen}
            onPress={() => (isPayment ? pay(chosen) : change(chosen))}
            elementId={`QuvoProtectCardList_${isPayment ? 'pay_7d826b' : 'change_924573'}`}
          >
            {t(isPayment ? 'myService.order.toPay' : 'button.ok')}
          </Button>
        </Footer>
      }
    >
      <View role="radiogroup" style={styles.cards}>
        {cards.map((card) => (
          <CardRow
            key={card.id}
            card={card}
            chosen={card === chosen}
            isCurrent={card.paymentMethodId === current}
            onChoose={() => setChoice(card.id)}
            onEdit={() =>
              navigate('QuvoProtectCardChange', { id: card.id, type, orderNo, plan: planFields(order) })
            }
          />
        ))}
      </View>
      <Button
        type="ghost"
        onPress={goToOther}
        elementId="QuvoProtectCardList_otherCard_d0c359"
        style={styles.other}
      >
        {otherCard}
      </Button>
      <PaymentErrorDialog error={request.error} openOrders={request.openOrders} />
    </Screen>
  );
}

/**
 * The note, the counter and the permission to save another card all read this limit, so they
 * change together.
 */
const mostCards = 5;

/**
 * The requests run side by side, and one that fails makes the whole load fail, so a list is not
 * shown with half its facts. An answer without ways counts as no cards. Without strategyId the
 * renewal is not asked for, current stays undefined and the first card becomes the default.
 */
async function readCards({ type, orderNo, strategyId }: CardRoutes['QuvoProtectCardList']) {
  const isPayment = type !== 'change';
  const [{ ways }, order, renewal] = await Promise.all([
    paymentApi.getCards(),
    isPayment ? paymentApi.getOrderDetail({ orderNo }) : undefined,
    !isPayment && strategyId ? paymentApi.getRenewInfo({ strategyId }) : undefined,
  ]);
  return { cards: ways ?? [], order, current: renewal?.paymentMethodId };
}

const styles = StyleSheet.create({
  cards: { gap: 12 },
  other: { margin: pageMargin },
});
