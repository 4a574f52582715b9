import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../core/ui/Label';
import { Modal } from '../../core/ui/Modal';
import { layers } from '../../core/ui/portal';
import { present } from '../../core/ui/present';
import type { Reminder } from '../../core/ui/reminders';
import { useTheme } from '../../core/ui/theme';
import { useWindow } from '../../core/ui/window';
import { deviceLook, hasMainlandShapes } from '../look';
import { useTexts } from '../texts';
import { Button } from './Button';

export interface DialogOptions {
  /** Without one the dialog is called a notice. */
  title?: ReactNode;
  titleAlign?: 'start' | 'center';
  content?: ReactNode;
  cancelText?: string;
  confirmText?: string;
  /** What is confirmed can't be undone, so the button is red. */
  irreversible?: boolean;
  /** Of the button that confirms, in place of the module's. */
  confirmColor?: string;
  confirmDisabled?: boolean;
  noCancel?: boolean;
  /** What was confirmed is under way, which keeps the dialog open. */
  busy?: boolean;
  /** How the host's analytics know the buttons. */
  cancelId?: string;
  confirmId?: string;
  onCancel?: () => void;
  onConfirm?: () => void;
}

export interface DialogModalProps extends DialogOptions {
  visible: boolean;
  onClose: () => void;
  onAnimationEnd?: (visible: boolean) => void;
  /** Off where `onConfirm` sees to it when it is done. */
  closesOnConfirm?: boolean;
}

/** The dialog that keeps others away where a module shows one at a time. */
let held: number | undefined;

export const Dialog = {
  /** Asks the user from any code. In some modules nothing happens while another dialog waits for its answer. */
  show({ onCancel, onConfirm, ...options }: DialogOptions, onGone?: () => void) {
    if (deviceLook().oneDialog && layers.getState().some(({ key }) => key === held)) return onGone?.();
    const answer = (handler?: () => void) => () => {
      Dialog.onClose();
      handler?.();
    };
    held = present(
      (modal) => (
        <DialogModal {...options} {...modal} onCancel={answer(onCancel)} onConfirm={answer(onConfirm)} />
      ),
      onGone,
    );
  },
  /** Asks, and tells whether the user said yes: whatever else closes the dialog is a no. */
  confirmed: (question: DialogOptions) =>
    new Promise<boolean>((answer) => {
      Dialog.show({ ...question, onConfirm: () => answer(true) }, () => answer(false));
    }),
  /** Lets the next dialog open before this one has left the screen. */
  onClose() {
    held = undefined;
  },
};

/** Each button calls its handler and closes the dialog; the back key only closes it, and a tap beside it does nothing. */
export function DialogModal({
  visible,
  onClose,
  onAnimationEnd,
  title,
  titleAlign = 'center',
  content,
  cancelText,
  confirmText,
  irreversible = false,
  confirmColor,
  confirmDisabled,
  noCancel = false,
  busy,
  closesOnConfirm = true,
  cancelId = deviceLook().dialog?.buttonId,
  confirmId = deviceLook().dialog?.buttonId,
  onCancel,
  onConfirm,
}: DialogModalProps) {
  const t = useTexts();
  const theme = useTheme();
  const window = useWindow();
  const {
    titleSize = 20,
    contentSize = 16,
    contentAlign = 'center',
    plainButtons,
  } = deviceLook().dialog ?? {};
  const heading = title || t('component:notice');
  const shape = [styles.button, !plainButtons && styles.round];
  const choose =
    (handler?: () => void, closes = true) =>
    () => {
      handler?.();
      if (closes) onClose();
    };
  return (
    <Modal
      visible={visible}
      onClose={onClose}
      onAnimationEnd={onAnimationEnd}
      label={typeof heading === 'string' ? heading : undefined}
      style={[
        styles.card,
        { width: Math.min(window.width - 40, 320), borderRadius: hasMainlandShapes() ? 10 : 15 },
      ]}
    >
      <Label role="heading" size={titleSize} bold align={titleAlign} style={styles.title}>
        {heading}
      </Label>
      <ScrollView
        style={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <Label size={contentSize} align={contentAlign} style={styles.text}>
          {content}
        </Label>
      </ScrollView>
      <View style={styles.buttons}>
        {!noCancel && (
          <Button type="border" onPress={choose(onCancel)} elementId={cancelId} style={shape}>
            {cancelText || t('component:cancel')}
          </Button>
        )}
        <Button
          onPress={choose(onConfirm, closesOnConfirm)}
          color={confirmColor ?? (irreversible ? theme.danger : undefined)}
          disabled={confirmDisabled}
          busy={busy}
          elementId={confirmId}
          style={shape}
        >
          {confirmText || t('component:confirm')}
        </Button>
      </View>
    </Modal>
  );
}

/** Shows a message of the cloud, which the user can only confirm. */
export function CloudReminder({ reminder, onGone }: { reminder: Reminder; onGone: () => void }) {
  const [visible, setVisible] = useState(true);
  return (
    <DialogModal
      {...reminder}
      noCancel
      visible={visible}
      onClose={() => setVisible(false)}
      onAnimationEnd={(shown) => {
        if (!shown) onGone();
      }}
    />
  );
}

const styles = StyleSheet.create({
  card: { padding: 20, paddingTop: 25, gap: 19 },
  title: { lineHeight: 26 },
  content: { flexGrow: 0, flexShrink: 1 },
  text: { lineHeight: 23 },
  // Words too long to stand beside each other put the answer above the way out.
  buttons: { flexDirection: 'row', flexWrap: 'wrap-reverse', justifyContent: 'center', gap: 14 },
  button: { flexGrow: 1, minWidth: 110, maxWidth: '100%' },
  round: { minHeight: 45, borderRadius: 22.5 },
});
