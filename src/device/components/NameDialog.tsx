import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Input } from '../../core/ui/Input';
import { present } from '../../core/ui/present';
import { useTheme } from '../../core/ui/theme';
import { DialogModal, type DialogModalProps } from './Dialog';

export interface NameDialogOptions extends Pick<DialogModalProps, 'title' | 'confirmText' | 'onCancel'> {
  /** What the field starts with. */
  name?: string;
  placeholder?: string;
  /** Gets the name without blanks around it. */
  onConfirm: (name: string) => void;
}

const refused = /['"\\&={}+?%]/g;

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
  ...dialog
}: NameDialogOptions & Pick<DialogModalProps, 'visible' | 'onClose' | 'onAnimationEnd'>) {
  const theme = useTheme();
  const [name, setName] = useState(given);
  const confirmed = name.trim();
  return (
    <DialogModal
      {...dialog}
      confirmDisabled={!confirmed}
      onConfirm={() => onConfirm(confirmed)}
      content={
        <Input
          autoFocus
          value={name}
          onChangeText={(text) => setName(text.replace(refused, ''))}
          placeholder={placeholder}
          maxLength={32}
          style={[styles.field, { backgroundColor: theme.field }]}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ field: { minHeight: 50, borderRadius: 10 } });
