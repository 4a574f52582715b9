import { present } from '../../core/ui/present';
import { ConfirmDialog, type ConfirmDialogProps } from './ConfirmDialog';

type Question = Omit<Parameters<typeof showDialog>[0], 'onConfirm' | 'onCancel' | 'onGone'>;

/** Asks, and tells which button was pressed; none where the dialog was closed in another way. */
export const answerTo = (question: Question) =>
  new Promise<'confirm' | 'cancel' | undefined>((answer) => {
    showDialog({
      ...question,
      onConfirm: () => answer('confirm'),
      onCancel: () => answer('cancel'),
      onGone: () => answer(undefined),
    });
  });

/** Asks, and tells whether the user said yes: whatever else closes the dialog is a no. */
export const confirmed = async (question: Question) => (await answerTo(question)) === 'confirm';

/** Asks from any code. A button calls its handler and closes the dialog; a tap beside it and the back key only close. */
export function showDialog({
  onConfirm,
  onCancel,
  noCancel = false,
  onGone,
  elementId = '',
  confirmId = `${elementId}_ok_352878`,
  cancelId = `${elementId}_cancel_d8ec7f`,
  ...content
}: Omit<ConfirmDialogProps, 'visible' | 'onConfirm'> & {
  onConfirm?: () => void;
  /** There is only one way on. */
  noCancel?: boolean;
  /** The dialog has left the screen, whichever way it was closed. */
  onGone?: () => void;
  /** What the names of both buttons begin with in the host's analytics. */
  elementId?: string;
}) {
  present((modal) => {
    const answer = (handler?: () => void) => () => {
      handler?.();
      modal.onClose();
    };
    return (
      <ConfirmDialog
        {...content}
        {...modal}
        maskCloses
        confirmId={confirmId}
        cancelId={cancelId}
        onConfirm={answer(onConfirm)}
        onCancel={noCancel ? undefined : answer(onCancel)}
      />
    );
  }, onGone);
}
