import { DialogCard, type DialogContent } from './DialogCard';

/** A question that belongs to a screen, which closes it. Only its buttons answer; the back key cancels. */
export function ConfirmDialog({
  onCancel,
  ...dialog
}: DialogContent & {
  visible: boolean;
  stacked?: boolean;
  onConfirm: () => void;
  /** Without it there is nothing to choose: the dialog has one button. */
  onCancel?: () => void;
}) {
  return <DialogCard {...dialog} onCancel={onCancel} onClose={() => onCancel?.()} />;
}
