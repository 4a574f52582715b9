import { StyleSheet, View } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { Spinner } from '../../core/ui/Spinner';
import { Text } from '../../core/ui/Text';
import { useAnnounced } from '../../core/ui/useAnnounced';
import { colors } from '../../service/colors';
import { Button } from '../../service/components/Button';
import { Footer } from '../../service/components/Footer';
import { useTexts } from '../../service/texts';
import type { Outcome } from './usePaymentResult';

/** Tells the truth about a payment, and where to go from here. */
export function PaymentResultView({
  outcome,
  onDone,
  elementId,
}: {
  outcome: Outcome;
  onDone: () => void;
  elementId: string;
}) {
  const t = useTexts();
  const is = outcome.is === 'lost' ? 'unknown' : outcome.is;
  const { icon, button, ...words } = says[is];
  const title = t(words.title);
  const content = words.content && t(words.content);
  const announced = useAnnounced(content ? `${title}\n${content}` : title);
  const orderNo = 'order' in outcome && outcome.order.orderNo;
  // The way on leads to what the payment has made.
  const busy = outcome.is === 'paid' && !outcome.made;
  return (
    <>
      <View style={styles.page} {...announced}>
        {icon ? <Icon name={icon} size={72} /> : <Spinner size={48} />}
        <Text size={20} bold color={colors.text} align="center" role="heading">
          {title}
        </Text>
        {content && (
          <Text size={15} color={colors.tip} align="center" style={styles.content}>
            {content}
          </Text>
        )}
        {orderNo && (
          <Text size={13} color={colors.subText} align="center" selectable>
            {t('common_named_value', { name: t('myService.order.orderNo'), value: orderNo })}
          </Text>
        )}
      </View>
      {button && (
        <Footer plain>
          <Button busy={busy} onPress={onDone} elementId={elementId}>
            {t(button)}
          </Button>
        </Footer>
      )}
    </>
  );
}

const says = {
  checking: { icon: undefined, title: 'payResult.pending', content: undefined, button: undefined },
  paid: {
    icon: 'success',
    title: 'result.pay.success',
    content: undefined,
    button: 'button.ok',
  },
  delivering: {
    icon: 'success',
    title: 'payResult.delivering.title',
    content: 'payResult.delivering.content',
    button: 'button.detail',
  },
  unpaid: {
    icon: 'failure',
    title: 'payResult.failInfo',
    content: undefined,
    button: 'button.ok',
  },
  unknown: {
    icon: 'warning',
    title: 'payResult.unknown.title',
    content: 'payResult.unknown.content',
    button: 'button.detail',
  },
} as const;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14, padding: 37 },
  content: { lineHeight: 22 },
});
