import { StyleSheet, View } from 'react-native';
import {
  ActionCard,
  type ActionChoices,
  ActionSheet as Choices,
  type SheetHeading,
} from '../../core/ui/ActionSheet';
import { type Presented, present } from '../../core/ui/present';
import { useTheme } from '../../core/ui/theme';
import { deviceLook, hasMainlandShapes } from '../look';
import { t, useTexts } from '../texts';
import { Button } from './Button';

interface ConfirmationOptions extends SheetHeading {
  confirmText?: string;
  cancelText?: string;
  /** Of the button that confirms, where what it does is no loss. */
  color?: string;
  /** How the host's analytics know the buttons. */
  confirmId?: string;
  cancelId?: string;
  /** A tap beside the sheet does nothing. */
  mustAnswer?: boolean;
  onConfirm: () => void;
}

export const ActionSheet = {
  /** Offers a choice; choosing closes the sheet. */
  show<T extends string | number>(options: ActionChoices<T>) {
    present((sheet) => <Choices {...options} {...sheet} {...shape()} cancelText={t('component:cancel')} />);
  },
  /** Asks before something is done that cannot be undone. The sheet closes before `onConfirm` runs. */
  confirm(options: ConfirmationOptions, onGone?: () => void) {
    present((sheet) => <Confirmation {...options} {...sheet} />, onGone);
  },
  /** The same for who waits for the answer: whatever else closes the sheet is a no. */
  confirmed: (question: Omit<ConfirmationOptions, 'onConfirm'>) =>
    new Promise<boolean>((answer) => {
      ActionSheet.confirm({ ...question, onConfirm: () => answer(true) }, () => answer(false));
    }),
};

const shape = () => ({ flush: hasMainlandShapes(), boldTitle: deviceLook().boldSheetTitles });

function Confirmation({
  title,
  message,
  confirmText,
  cancelText,
  color,
  confirmId,
  cancelId,
  mustAnswer,
  onConfirm,
  ...sheet
}: ConfirmationOptions & Presented) {
  const theme = useTheme();
  const t = useTexts();
  const confirm = () => {
    sheet.onClose();
    onConfirm();
  };
  return (
    <ActionCard {...sheet} {...shape()} title={title} message={message} maskStays={mustAnswer}>
      <View style={styles.buttons}>
        <Button color={color ?? theme.danger} onPress={confirm} elementId={confirmId}>
          {confirmText || t('component:confirm')}
        </Button>
        <Button type="border" onPress={sheet.onClose} elementId={cancelId}>
          {cancelText || t('component:cancel')}
        </Button>
      </View>
    </ActionCard>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 16, paddingHorizontal: 26, paddingBottom: 26 } });
