import { useTask } from '../../core/screen/useTask';
import { type Presented, present } from '../../core/ui/present';
import { DialogModal, type DialogModalProps } from './Dialog';
import { NameInput } from './NameInput';
import { useName } from './useName';

interface NameDialogOptions
  extends Pick<
    DialogModalProps,
    'title' | 'confirmText' | 'cancelText' | 'confirmId' | 'cancelId' | 'onCancel'
  > {
  /** What the field starts with. */
  name?: string;
  placeholder?: string;
  /** Gets the name without blanks around it. The dialog waits for what it does, and stays open where that fails. */
  onConfirm: (name: string) => unknown;
  /** Says why it failed. */
  onFailure?: (reason: unknown) => void;
}

export const NameDialog = {
  /** Asks for the name of a home or a room. */
  show(options: NameDialogOptions) {
    present((modal) => <NameDialogModal {...options} {...modal} />);
  },
};

/** In every module, the host's analytics know both buttons by this where the caller has no names for them. */
const buttonId = 'base_mask_3ecc2d';

function NameDialogModal({
  name: given = '',
  placeholder,
  onConfirm,
  onFailure = () => undefined,
  cancelId = buttonId,
  confirmId = buttonId,
  ...dialog
}: NameDialogOptions & Presented) {
  const { name, isRight, field } = useName('place', given);
  const { busy, run } = useTask();

  const confirm = () =>
    isRight() &&
    run(async () => {
      await onConfirm(name);
      dialog.onClose();
    }, onFailure);

  return (
    <DialogModal
      {...dialog}
      cancelId={cancelId}
      confirmId={confirmId}
      confirmDisabled={!name}
      busy={busy}
      closesOnConfirm={false}
      onConfirm={confirm}
      content={<NameInput {...field} placeholder={placeholder} />}
    />
  );
}
