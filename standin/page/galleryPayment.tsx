import { type ComponentType, useState } from 'react';
import { Text } from '../../src/core/ui/Text';
import { toast } from '../../src/core/ui/toast';
import { PayPopup } from '../../src/features/orders/PayPopup';
import { PayPanel } from '../../src/features/payment/PayPanel';
import { payWays } from '../../src/features/payment/payWays';
import { RenewalPanel } from '../../src/ready/service/RenewalPanel';
import { Button } from '../../src/service/components/Button';
import { Footer } from '../../src/service/components/Footer';
import { Screen } from '../../src/service/components/Screen';
import { enterWorld } from './galleryWorld';

const everyWay = Object.values(payWays).map(({ payAppId }, sort) => ({ payAppId, sort }));
const pay = (payAppId: string) => toast.info(`Paid with ${payAppId}`);

function Panels() {
  const [open, setOpen] = useState<'time' | 'plain'>();
  const [until] = useState(() => Date.now() + 899_000);
  const close = () => setOpen(undefined);
  return (
    <Screen
      header={{ title: 'PayPanel and PayPopup' }}
      scrollViewProps={{ contentContainerStyle: { padding: 16, gap: 16 } }}
      foot={
        <Footer>
          <PayPanel
            about="plan"
            idPrefix="gallery"
            payTypes={everyWay}
            price={{ symbol: '$', amount: '79.90', struck: '99.90' }}
            onPay={pay}
          />
        </Footer>
      }
    >
      <Button onPress={() => setOpen('time')}>With the time that is left</Button>
      <Button onPress={() => setOpen('plain')}>Without a title and terms</Button>
      <PayPopup visible={open === 'time'} payUntil={until} onClose={close}>
        <Text>Anything can stand here.</Text>
      </PayPopup>
      <PayPopup noTitle visible={open === 'plain'} onClose={close}>
        <PayPanel noTerms about="plan" idPrefix="gallery" payTypes={everyWay.slice(0, 1)} onPay={pay} />
      </PayPopup>
    </Screen>
  );
}

function Renewal() {
  useState(() => enterWorld('orders'));
  return (
    <Screen noScroll header={{ title: 'RenewalPanel' }}>
      <RenewalPanel strategyId="8001" chargeType="glintraStrategy" onChange={() => toast.info('Leaving')} />
    </Screen>
  );
}

export const paymentExhibits: Record<string, ComponentType> = {
  'PayPanel, PayPopup': Panels,
  RenewalPanel: Renewal,
};
