import { useState } from 'react';
import { useTask } from '../../core/screen/useTask';
import { type Presented, present } from '../../core/ui/present';
import { DialogModal, type DialogModalProps } from './Dialog';
import { NameInput } from './NameInput';

export interface NameDialogOptions
  extends Pick<DialogModalProps, 'title' | 'confirmText' | 'cancelText' | 'confirmId' | 'cancelId'> {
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

function NameDialogModal({
  name: given = '',
  placeholder,
  onConfirm,
  onFailure = () => undefined,
  ...dialog
}: NameDialogOptions & Presented) {
  const [name, setName] = useState(given);
  const { busy, run } = useTask();
  const confirmed = name.trim();

  const confirm = () =>
    run(async () => {
      await onConfirm(confirmed);
      dialog.onClose();
    }, onFailure);

  return (
    <DialogModal
      {...dialog}
      confirmDisabled={!confirmed}
      busy={busy}
      closesOnConfirm={false}
      onConfirm={confirm}
      content={<NameInput value={name} onChangeText={setName} placeholder={placeholder} />}
    />
  );
}
