import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { host } from '../../../../core/bridge/operations';
import { useMoveOn } from '../../../../core/screen/useMoveOn';
import { useTask } from '../../../../core/screen/useTask';
import type { GlyphName } from '../../../../core/ui/glyphs';
import { Icon } from '../../../../core/ui/Icon';
import { Text } from '../../../../core/ui/Text';
import { Touchable } from '../../../../core/ui/Touchable';
import { useTheme } from '../../../../core/ui/theme';
import { Working } from '../../../../core/ui/Working';
import { pageMargin } from '../../../../core/ui/window';
import { tell, tellFailure } from '../../../../device/failures';
import { deviceCalls } from '../../deviceCalls';
import { openHostPage } from '../../openHostPage';
import { launchedDevice } from '../../panel';
import { usePageWords } from '../../routes';
import { useValue } from '../../values';
import { isOnCharger } from './work';

interface Order {
  name: string;
  glyph: GlyphName;
  /** By which the host's cleaning page knows what was begun. */
  flag: '01' | '02' | '03';
  /** Why a robot on its charger doesn't take it. */
  notFromCharger?: string;
  give: () => Promise<unknown>;
}

const orders: Order[] = [
  {
    name: 'whole_house_clean',
    glyph: 'home',
    flag: '01',
    give: () => deviceCalls.call('clean_control', { status: 1, mode: 0, plan: 0 }),
  },
  {
    name: 'designated_cleaning',
    glyph: 'place',
    flag: '02',
    notFromCharger: 'designated_warning',
    give: () => deviceCalls.call('clean_control', { status: 1, mode: 3 }),
  },
  {
    name: 'recharge_text',
    glyph: 'charging',
    flag: '03',
    notFromCharger: 'recharge_warning',
    // A command, and no state: it can be given again.
    give: () => deviceCalls.write('back_charging', true),
  },
];

/** What the robot can be told to do by itself. The host then shows how it gets on. */
export function Orders() {
  const theme = useTheme();
  const say = usePageWords();
  const { value: work } = useValue('work_status');
  const { busy, run } = useTask();
  const moveOn = useMoveOn();
  const [pressed, setPressed] = useState<Order>();
  const [given, setGiven] = useState<Order>();

  function press(order: Order) {
    if (order.notFromCharger && isOnCharger(work)) return tell(say(order.notFromCharger));
    return run(async () => {
      setPressed(order);
      await order.give();
      setGiven(order);
      moveOn(() => openHostPage(host.turnToCleanPage({ ...launchedDevice(), flag: order.flag })));
    }, tellFailure);
  }

  return (
    <View style={styles.orders}>
      {orders.map((order) => {
        const ink = order === given ? theme.onPrimary : theme.text;
        return (
          <Touchable key={order.name} onPress={() => press(order)} disabled={busy} style={styles.order}>
            <View
              style={[styles.button, { backgroundColor: order === given ? theme.primary : theme.surface }]}
            >
              <Working busy={busy && order === pressed} color={ink}>
                <Icon name={order.glyph} size={28} color={ink} />
              </Working>
            </View>
            <Text size={13} align="center">
              {say(order.name)}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  orders: { flexDirection: 'row', gap: 8, paddingHorizontal: pageMargin, paddingTop: 36 },
  order: { flex: 1, alignItems: 'center', gap: 8 },
  button: { width: 64, height: 64, borderRadius: 32, alignItems: 'center', justifyContent: 'center' },
});
