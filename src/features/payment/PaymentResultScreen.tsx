import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { routesOf } from '../../core/screen/routesOf';
import { useMoveOn } from '../../core/screen/useMoveOn';
import type { GlyphName } from '../../core/ui/glyphs';
import { Icon } from '../../core/ui/Icon';
import { Spinner } from '../../core/ui/Spinner';
import { Text } from '../../core/ui/Text';
import { useAnnounced } from '../../core/ui/useAnnounced';
import { colors } from '../../service/colors';
import { Button } from '../../service/components/Button';
import { Footer } from '../../service/components/Footer';
import { Screen } from '../../service/components/Screen';
import { type PlainText, useTexts } from '../../service/texts';
import type { PaymentReturn } from './checkPayment';
import { type AfterPayment, type MadePlan, type Outcome, usePaymentResult } from './usePaymentResult';

const { useParams } = routesOf<{ result: PaymentReturn }>();

/** Where a payer comes back to: tells the truth about the payment, and leads on. */
export function PaymentResultScreen({
  chargeType,
  onPaid,
  onDone,
  leavesWith,
}: {
  /** The goods type under which the order was remembered. */
  chargeType: string;
  /** Follows a paid and delivered order, whoever is looking. */
  onPaid?: AfterPayment;
  /** Leads on from a result. */
  onDone: (outcome: Outcome) => void;
  /** Whether nobody needs to press anything once it is known what a payment has made. */
  leavesWith: (made: MadePlan) => boolean;
}) {
  const t = useTexts();
  const outcome = usePaymentResult(useParams<'result'>(), { chargeType, onPaid });
  const { icon, title, content, button } = says[outcome.is];
  const words = content ? `${t(title)}\n${t(content)}` : t(title);
  const announced = useAnnounced(words);
  const moveOn = useMoveOn();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only an outcome leads on
  useEffect(() => {
    const isOver = outcome.is === 'paid' && outcome.made && leavesWith(outcome.made);
    if (isOver || outcome.is === 'lost') moveOn(() => onDone(outcome));
  }, [outcome]);

  return (
    <Screen
      noScroll
      color={colors.white}
      header={{ title: t('common.title.payResult') }}
      foot={
        button && (
          <Footer plain>
            <Button
              // The way on leads to what the payment has made.
              busy={outcome.is === 'paid' && !outcome.made}
              onPress={() => onDone(outcome)}
              elementId={`${chargeType}PayResult_confirm_1abfb0`}
            >
              {t(button)}
            </Button>
          </Footer>
        )
      }
    >
      <View style={styles.page} {...announced}>
        {icon ? <Icon name={icon} size={72} /> : <Spinner size={48} />}
        <Text size={20} bold align="center" role="heading">
          {t(title)}
        </Text>
        {content && (
          <Text size={15} color={colors.tip} align="center" style={styles.content}>
            {t(content)}
          </Text>
        )}
        {'order' in outcome && (
          <Text size={13} dim align="center" selectable>
            {t('common_named_value', { name: t('myService.order.orderNo'), value: outcome.order.orderNo })}
          </Text>
        )}
      </View>
    </Screen>
  );
}

interface Words {
  title: PlainText;
  icon?: GlyphName;
  content?: PlainText;
  button?: PlainText;
}

const unknown: Words = {
  title: 'payResult.unknown.title',
  icon: 'warning',
  content: 'payResult.unknown.content',
  button: 'button.detail',
};

const says: Record<Outcome['is'], Words> = {
  checking: { title: 'payResult.pending' },
  paid: { title: 'result.pay.success', icon: 'success', button: 'button.ok' },
  delivering: {
    title: 'payResult.delivering.title',
    icon: 'success',
    content: 'payResult.delivering.content',
    button: 'button.detail',
  },
  unpaid: { title: 'payResult.failInfo', icon: 'failure', button: 'button.ok' },
  unknown,
  lost: unknown,
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14, padding: 37 },
  content: { lineHeight: 22 },
});
