import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Label } from '../../core/ui/Label';
import { Modal, type ModalProps } from '../../core/ui/Modal';
import { Text } from '../../core/ui/Text';
import { useWindow } from '../../core/ui/window';
import { useTexts } from '../texts';
import { Button } from './Button';

export interface ConfirmDialogProps
  extends Omit<ModalProps, 'onClose' | 'children' | 'label' | 'sheet' | 'style'> {
  /** Without one the dialog is called a hint. */
  title?: ReactNode;
  content?: ReactNode;
  /** Small print under the content. */
  tip?: string;
  confirmText?: string;
  /** What is confirmed can't be undone, so the button is red. */
  irreversible?: boolean;
  cancelText?: string;
  confirmId?: string;
  cancelId?: string;
  /** What was confirmed is under way. */
  busy?: boolean;
  confirmDisabled?: boolean;
  /** One button over the other, the first choice on top. */
  stacked?: boolean;
  onConfirm: () => void;
  /** Without it there is nothing to choose: the dialog has one button. */
  onCancel?: () => void;
  /** Asked for by the back key, which otherwise cancels, and by a tap beside the dialog where `maskCloses`. */
  onClose?: () => void;
}

/** What every dialog of the service side looks like. */
export function ConfirmDialog({
  title,
  content,
  tip,
  confirmText,
  cancelText,
  irreversible = false,
  confirmId,
  cancelId,
  busy,
  confirmDisabled,
  stacked = false,
  onConfirm,
  onCancel,
  onClose = () => onCancel?.(),
  ...modal
}: ConfirmDialogProps) {
  const t = useTexts();
  const { width } = useWindow();
  const heading = title || t('commont.tip.text');
  const cardWidth = Math.min(width - 40, 340);
  const room = cardWidth - 2 * padding - gap;
  // They share the width by what they hold, but not too unevenly; without room for both, the first choice stands on top.
  const wraps = confirmText?.includes(' ');
  const shape = !stacked && [styles.beside, { minWidth: room * (wraps ? 0.4 : 0.45) }];
  // A text of several words can take two lines.
  const confirmShape = !stacked && wraps && { flexGrow: 4, flexBasis: room * 0.55 };
  const confirm = (
    <Button
      type={irreversible ? 'error' : 'primary'}
      onPress={onConfirm}
      busy={busy}
      disabled={confirmDisabled}
      elementId={confirmId}
      style={[shape, confirmShape]}
    >
      {confirmText || t('button.ok')}
    </Button>
  );
  const cancel = onCancel && (
    <Button
      type={stacked ? 'transparent' : 'default'}
      onPress={onCancel}
      elementId={cancelId}
      style={shape}
      textStyle={styles.quiet}
    >
      {cancelText || t('button.cancel')}
    </Button>
  );
  return (
    <Modal
      {...modal}
      onClose={onClose}
      label={typeof heading === 'string' ? heading : undefined}
      style={[styles.card, { width: cardWidth }]}
    >
      <Label role="heading" size={20} bold align="center">
        {heading}
      </Label>
      {(content || tip) && (
        <ScrollView
          style={styles.body}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
        >
          <Label size={16} align={tip ? 'start' : 'center'} style={styles.content}>
            {content}
          </Label>
          {tip && (
            <Text size={12} dim style={styles.tip}>
              {tip}
            </Text>
          )}
        </ScrollView>
      )}
      <View style={stacked ? styles.column : styles.row}>
        {stacked && confirm}
        {cancel}
        {!stacked && confirm}
      </View>
    </Modal>
  );
}

const padding = 25;
const gap = 12;

const styles = StyleSheet.create({
  card: { padding, gap: 20 },
  body: { flexGrow: 0, flexShrink: 1 },
  content: { lineHeight: 24 },
  tip: { lineHeight: 17, marginTop: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap-reverse', gap },
  beside: { flexGrow: 1, maxWidth: '100%' },
  column: { gap: 5, marginBottom: -10 },
  quiet: { fontWeight: '400' },
});
