import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { t } from '../language/commonTexts';
import { hearBackKey } from '../phone/backKey';
import { ErrorGuard } from '../shell/ErrorGuard';
import { record } from '../shell/record';
import { reading } from './direction';
import { LoadingOverlay } from './LoadingOverlay';
import { waits } from './loading';
import { frontOf, layers, outOfReach, portal } from './portal';
import { reminders } from './reminders';
import { ToastLayer } from './ToastLayer';
import { light, ThemeContext } from './theme';
import { toast, toasts } from './toast';

/** Stands around everything that a module draws: its colours, its reading direction, and what lies over its screens. */
export function UiRoot({ children }: { children: ReactNode }) {
  const { useTheme = () => light } = record().look;
  const theme = useTheme();
  useEffect(() => clearLayers, []);
  return (
    <ThemeContext.Provider value={theme}>
      <View {...reading(styles.fill)}>
        <View style={styles.fill}>
          <Screens>{children}</Screens>
          <Layers />
          <CloudReminders />
        </View>
        <ToastLayer />
      </View>
    </ThemeContext.Provider>
  );
}

// Each of these looks at its own store, so that what lies over the screens never draws them again.

function Screens({ children }: { children: ReactNode }) {
  const covered = useStore(layers, (shown) => frontOf(shown) !== undefined);
  return (
    <View {...outOfReach(covered)} style={styles.screens}>
      {children}
      {/* Who is asked something while it waits must not be kept waiting for the answer. */}
      {!covered && <Waiting />}
    </View>
  );
}

function Layers() {
  const shown = useStore(layers);
  const front = frontOf(shown);
  const covers = front !== undefined;
  useEffect(() => {
    if (covers) return hearBackKey(() => frontOf(layers.getState())?.onBack?.());
  }, [covers]);
  return shown.map(({ key, element, label, onBack }) => {
    const isInFront = key === front?.key;
    return (
      <ErrorGuard key={key} instead={null} onFailure={() => letGo(key)}>
        <View
          {...outOfReach(!isInFront)}
          role={label ? 'dialog' : undefined}
          aria-label={label}
          aria-modal={isInFront}
          accessibilityViewIsModal={isInFront}
          // What an iPhone has for those who can't see, in place of the back key.
          onAccessibilityEscape={onBack}
          aria-hidden={!onBack}
          style={StyleSheet.absoluteFill}
        >
          {element}
        </View>
      </ErrorGuard>
    );
  });
}

/** What cannot be drawn over a page must not keep that out of reach. */
function letGo(key: number) {
  portal.remove(key);
  toast.info(t('common_refused'), 3);
}

function Waiting() {
  const [newest] = useStore(waits);
  return newest && <LoadingOverlay {...newest} />;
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

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Whatever lies high on a page, or over all pages, still lies under a dialog.
  screens: { flex: 1, zIndex: 0 },
});
