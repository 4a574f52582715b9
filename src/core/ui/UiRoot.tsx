import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { record } from '../shell/record';
import { reading } from './direction';
import { LoadingOverlay } from './LoadingOverlay';
import { waits } from './loading';
import { Front, layers } from './portal';
import { reminders } from './reminders';
import { ToastLayer } from './ToastLayer';
import { toasts } from './toast';
import { headerHeight, useWindow } from './window';

/** Stands around everything that a module draws: its reading direction, and what lies over its screens. */
export function UiRoot({ children }: { children: ReactNode }) {
  const over = useStore(layers);
  const waiting = useStore(waits).length > 0;
  const front = over.findLast(({ modal }) => modal)?.key;
  const { top } = useWindow();

  useEffect(() => clearLayers, []);

  return (
    <View {...reading()}>
      <View style={styles.fill}>
        <View style={styles.fill} importantForAccessibility={front ? 'no-hide-descendants' : 'auto'}>
          {children}
        </View>
        {over.map(({ key, element }) => (
          <Front.Provider key={key} value={key === front}>
            {element}
          </Front.Provider>
        ))}
        <CloudReminders />
        {waiting && <LoadingOverlay top={top + headerHeight} />}
      </View>
      <ToastLayer />
    </View>
  );
}

function CloudReminders() {
  const [reminder] = useStore(reminders);
  const { Reminder } = record().look;
  if (!reminder || !Reminder) return null;
  const next = () => reminders.setState((waiting) => waiting.filter((entry) => entry !== reminder), true);
  return <Reminder key={JSON.stringify(reminder)} reminder={reminder} onGone={next} />;
}

/** What was shown belongs to the module that closes. */
function clearLayers() {
  layers.setState([], true);
  reminders.setState([], true);
  waits.setState([], true);
  toasts.setState([], true);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
