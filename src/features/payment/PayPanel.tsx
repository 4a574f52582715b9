import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendLogNew } from '../../core/reports/analytics';
import { useQuestion } from '../../core/screen/useQuestion';
import { Spinner } from '../../core/ui/Spinner';
import { Button } from '../../service/components/Button';
import { useTexts } from '../../service/texts';
import { PayButton } from './PayButton';
import { type Price, PriceRow } from './PriceRow';
import { payerStore } from './payer';
import type { PayType } from './payWays';
import { TermsPopup } from './TermsPopup';
import { TermsTick } from './TermsTick';

/** The ways to pay, one button each. Whoever has not accepted the terms yet is asked to before the first payment. */
export function PayPanel({
  about,
  payTypes: own = [],
  onPay,
  noTerms = false,
  idPrefix,
  color,
  price,
  off = false,
  children,
}: {
  /** What is paid for, and its price: who accepts the terms accepts them for that. */
  about: unknown;
  /** Offered in place of all that the user can pay with. */
  payTypes?: readonly PayType[];
  onPay: (payAppId: string) => void;
  /** Nothing has to be accepted. */
  noTerms?: boolean;
  idPrefix: string;
  /** Paints the price and the link to the terms. */
  color?: string;
  price?: Price;
  /** There is nothing to pay for at the moment, or nobody knows yet what it costs. */
  off?: boolean;
  /** What else must be read before paying, above the buttons. */
  children?: ReactNode;
}) {
  const t = useTexts();
  const { payTypes: known, starting } = payerStore.useStore(({ payer }) => payer);
  const payTypes = own.length > 0 ? own : known;
  const [searching, setSearching] = useState(true);
  const [accepted, setAccepted] = useState(false);
  const terms = useQuestion<string>(about);
  const [chosen, setChosen] = useState<string>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each panel that is shown
  useEffect(() => {
    sendLogNew({ event_id: 'v_purchase_entry_page_view' });
    if (payTypes.length === 0) find();
  }, []);

  function find() {
    setSearching(true);
    const over = () => setSearching(false);
    payerStore.dispatch.payer.payTypes().then(over, over);
  }

  function pay(payAppId: string) {
    setChosen(payAppId);
    onPay(payAppId);
  }

  function press(payAppId: string) {
    if (noTerms || accepted) pay(payAppId);
    else terms.ask(payAppId);
  }

  function agree(payAppId: string) {
    setAccepted(true);
    terms.close();
    pay(payAppId);
  }

  return (
    <View style={styles.panel}>
      {price && <PriceRow price={price} color={color} />}
      {children}
      {payTypes.map(({ payAppId }) => (
        <PayButton
          key={payAppId}
          payAppId={payAppId}
          onPress={() => press(payAppId)}
          busy={starting && chosen === payAppId}
          disabled={off}
          elementId={`${idPrefix}Pay_buy_1a2ddf`}
        />
      ))}
      {payTypes.length === 0 && searching && <Spinner />}
      {payTypes.length === 0 && !searching && (
        <Button type="ghost" onPress={find}>
          {t('common_try_again')}
        </Button>
      )}
      {!noTerms && <TermsTick accepted={accepted} onChange={setAccepted} idPrefix={idPrefix} color={color} />}
      <TermsPopup
        visible={terms.asked !== undefined}
        idPrefix={idPrefix}
        off={off}
        onAgree={() => terms.asked && agree(terms.asked)}
        onRefuse={terms.close}
      />
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: 12 } });
