import { useState } from 'react';
import { NativeModules } from 'react-native';
import { RenewInfoPanel } from '../../src/features/payment/RenewInfoPanel';
import { Screen } from '../../src/service/components/Screen';
import { type Container, World } from '../world';

/** What asks the host and the cloud is shown in a world of its own. Its pages open in the visitor's browser. */
function enterWorld() {
  const world = new World({
    open: () => undefined,
    close: () => undefined,
    openPage: ({ url }) => window.alert(url),
  });
  const container: Container = { id: 'gallery', module: 'orders', entry: 'gallery', launch: {} };
  NativeModules.ZARevariZozovo = world.nativeModules(container).ZARevariZozovo;
  window.fetch = (url, init = {}) => world.fetch(String(url), init, container);
}

function Renewal() {
  useState(enterWorld);
  return (
    <Screen noScroll header={{ title: 'My Payment info' }}>
      <RenewInfoPanel strategyId="8001" chargeType="glintraStrategy" />
    </Screen>
  );
}

export const paymentExhibits = { 'Payment of a subscription': Renewal };
