import { useState } from 'react';
import { RenewInfoPanel } from '../../src/features/payment/RenewInfoPanel';
import { Screen } from '../../src/service/components/Screen';
import { enterWorld } from './galleryWorld';

function Renewal() {
  useState(() => enterWorld('orders'));
  return (
    <Screen noScroll header={{ title: 'My Payment info' }}>
      <RenewInfoPanel strategyId="8001" chargeType="glintraStrategy" />
    </Screen>
  );
}

export const paymentExhibits = { 'Payment of a subscription': Renewal };
