/*
 * Lets the user correct or remove one saved card. CardChange loads the card and mounts
 * SavedCardForm only with the answer, since the form takes its starting values from it. Saving and
 * removing both run as tasks of one useTask, whose `busy` goes to the Screen; both end in `finish`
 * on success and in `tell` on failure. Leaving with changes raises a question first.
 */
import { StyleSheet, View } from 'react-native';
import { requireField } from '../../core/cloud/requireField';
import { sendLogNew } from '../../core/reports/analytics';
import { answerOrFindOut } from '../../core/screen/answerOrFindOut';
import { useLoad } from '../../core/screen/useLoad';
import { useMoveOn } from '../../core/screen/useMoveOn';
import { useTask } from '../../core/screen/useTask';
import { useUnsaved } from '../../core/screen/useUnsaved';
import { toast } from '../../core/ui/toast';
import { pageMargin } from '../../core/ui/window';
import { colors } from '../../service/colors';
import { Button } from '../../service/components/Button';
import { Footer } from '../../service/components/Footer';
import { Screen } from '../../service/components/Screen';
import { confirmed, showDialog } from '../../service/components/showDialog';
import { tellFailure } from '../../service/failures';
import { useTexts } from '../../service/texts';
import type { CardHolder, SavedCard } from '../payment/cardCalls';
import { paymentApi } from '../payment/paymentApi';
import { nameOf } from './brands';
import { CardName } from './CardName';
import { changesTo, formOf } from './cardForm';
import { ExpiryField } from './ExpiryField';
import { HolderFields } from './HolderFields';
import { useNavigation, useParams } from './routes';
import { useBilling } from './useBilling';
import { useCardForm } from './useCardForm';

/** One of the saved cards, as soon as it is known what is to be corrected. */
export function CardChange() {
  const t = useTexts();
  // The `type` changes only the title here, and in `finish` whether the event is logged.
  const { id, type } = useParams<'QuvoProtectCardChange'>();
  const header = { title: t(type === 'change' ? 'page.title.subscribe' : 'page.title.Creditpay') };
  const reading = useLoad(async () => requireField(await paymentApi.getCardInfo({ id }), 'id'), {
    once: true,
  });
  const { answer } = reading;
  return answer ? (
    <SavedCardForm card={answer} header={header} />
  ) : (
    <Screen header={header} shows={reading} />
  );
}

function SavedCardForm({ card, header }: { card: SavedCard & CardHolder; header: { title: string } }) {
  const t = useTexts();
  const { popTo } = useNavigation();
  const { id, type, orderNo, plan } = useParams<'QuvoProtectCardChange'>();
  // `billing` is what is known at render and may still be undefined; `know` is awaited where a
  // save depends on the answer.
  const { billing, know } = useBilling();
  // The card number is not part of this form, and the address is not required until billing says
  // so.
  const form = useCardForm(formOf(card), { number: false, address: billing?.needsAddress ?? false });
  const { busy, run } = useTask();
  const moveOn = useMoveOn();

  // The dialog gets `leave` as its confirmation, so cancelling keeps the user on the page with
  // everything typed.
  useUnsaved(form.isChanged, (leave) =>
    showDialog({
      content: t('stripe.editCard.backConfirm'),
      cancelId: 'QuvoProtectCardChange_cancelExit_1ff470',
      confirmId: 'QuvoProtectCardChange_exit_b604a9',
      onConfirm: leave,
    }),
  );

  /** Back to the list, which then has `saved` chosen. */
  function finish(event: 'save' | 'delete', saved?: string) {
    // The event's name ends in what was done: 'save' gives v_credit_management_alter_card_save.
    if (type !== 'change') {
      const v_credit_card_type = card.cardBrand;
      sendLogNew({ event_id: `v_credit_management_alter_card_${event}`, ...plan, v_credit_card_type });
    }
    toast.info(t('common.operateSuccess'));
    moveOn(() => popTo('QuvoProtectCardList', { orderNo, saved }));
  }

  const tell = (failure: unknown) => tellFailure(failure, t('common.operateFail'));

  function save() {
    // Checked before the task starts, so a form that is visibly wrong does not make the user wait
    // for billing.
    if (!form.isRight()) return;
    run(async () => {
      const { needsAddress, country } = await know();
      // Checked again because the first check may have run before billing was known: if `know` now
      // answers that an address is needed, a form without one stops here. Nothing is sent and the
      // page stays open.
      if (!form.isRight({ address: needsAddress })) return;
      await paymentApi.updateCard({ id, ...changesTo(form.values, country) });
      finish('save', id);
    }, tell);
  }

  // The default refers to `name`, which must therefore be destructured first; a card without a
  // number is then titled by its name in the dialog.
  const { name, number = name } = nameOf(card);
  const isRemovalMeant = () =>
    confirmed({
      title: number,
      content: t('stripe.card.deleteConfirm'),
      confirmText: t('component:delete'),
      irreversible: true,
      cancelId: 'QuvoProtectCardChange_cencelDelete_775a1b',
      confirmId: 'QuvoProtectCardChange_confirmDelete_d7ec5e',
    });

  // The question goes to `run` along with the work, so the removal belongs to one task from asking
  // to finishing.
  const remove = () =>
    run(
      async () => {
        // A lost answer does not tell whether the card was deleted, so the second function looks
        // it up in the list. If the id is no longer there, the removal counts as done and the user
        // reads of success instead of a network failure.
        await answerOrFindOut(paymentApi.deleteCard({ id }), async () => {
          const { ways = [] } = await paymentApi.getCards();
          // True means that the card is gone; an answer without `ways` counts as an empty list and
          // so gives true as well.
          return !ways.some((other) => other.id === id);
        });
        // No id is passed, as a removed card cannot be the chosen one in the list.
        finish('delete');
      },
      tell,
      isRemovalMeant,
    );

  return (
    <Screen
      color={colors.white}
      header={header}
      busy={busy}
      scrollViewProps={{ contentContainerStyle: styles.form }}
      foot={
        <Footer plain style={styles.foot}>
          <Button
            type="default"
            onPress={remove}
            elementId="QuvoProtectCardChange_delete_719da0"
            style={styles.button}
          >
            {t('component:delete')}
          </Button>
          <Button onPress={save} elementId="QuvoProtectCardChange_save_e31135" style={styles.button}>
            {t('component:save')}
          </Button>
        </Footer>
      }
    >
      <View style={styles.card}>
        <CardName card={card} />
      </View>
      <ExpiryField form={form} />
      <HolderFields
        form={form}
        billing={billing}
        ids={{
          why: 'QuvoProtectCardChange_showBillingTips_ff9640',
          understood: 'QuvoProtectCardChange_billingTips_ff9640',
          country: 'QuvoProtectCardChange_setCountry_c0ab41',
        }}
      />
    </Screen>
  );
}

/**
 * With `flex: 1` on each, the two buttons share the footer's width equally.
 */
const styles = StyleSheet.create({
  form: { gap: 18, padding: pageMargin },
  card: { gap: 6 },
  foot: { flexDirection: 'row', gap: 12, paddingTop: 12 },
  button: { flex: 1 },
});
