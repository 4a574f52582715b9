import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { type Presented, present } from '../../core/ui/present';
import { Sheet } from '../../core/ui/Sheet';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { useWindow } from '../../core/ui/window';
import { deviceLook, hasMainlandShapes } from '../look';
import { useTexts } from '../texts';
import { Button } from './Button';

interface Heading {
  title?: string;
  /** Stands under a title only. */
  message?: string;
}

export interface ActionSheetOptions<T> extends Heading {
  options: readonly { label: string; value: T }[];
  /** The value that is chosen now. */
  value?: T;
  onChange: (value: T) => void;
}

export interface ConfirmationOptions extends Heading {
  confirmText?: string;
  cancelText?: string;
  /** How the host's analytics know the buttons. */
  confirmId?: string;
  cancelId?: string;
  /** A tap beside the sheet does nothing. */
  mustAnswer?: boolean;
  onConfirm: () => void;
}

export const ActionSheet = {
  /** Offers a choice; choosing closes the sheet. */
  show<T extends string | number>(options: ActionSheetOptions<T>) {
    present((sheet) => <Choices {...options} {...sheet} />);
  },
  /** Asks before something is done that cannot be undone. The sheet closes before `onConfirm` runs. */
  confirm(options: ConfirmationOptions) {
    present((sheet) => <Confirmation {...options} {...sheet} />);
  },
};

function Choices<T extends string | number>({
  options,
  value,
  onChange,
  ...sheet
}: ActionSheetOptions<T> & Presented) {
  const theme = useTheme();
  const t = useTexts();
  const mainland = hasMainlandShapes();
  const row = [styles.row, { minHeight: mainland ? 60 : 80 }];
  return (
    <SheetFrame {...sheet}>
      <ScrollView style={styles.options} showsVerticalScrollIndicator={false}>
        {options.map((option, index) => {
          const chosen = option.value === value;
          const divided = index < options.length - 1;
          return (
            <Touchable
              key={option.value}
              role={value === undefined ? 'button' : 'radio'}
              aria-checked={chosen}
              onPress={() => {
                onChange(option.value);
                sheet.onClose();
              }}
              style={[row, { borderBottomWidth: divided ? 1 : 0, borderColor: theme.line }]}
            >
              <Text color={chosen ? theme.primary : undefined} align="center">
                {option.label}
              </Text>
              {chosen && <Icon name="check" size={20} color={theme.primary} style={styles.tick} />}
            </Touchable>
          );
        })}
      </ScrollView>
      <Touchable
        onPress={sheet.onClose}
        style={[row, styles.cancel, { borderTopWidth: mainland ? 10 : 4, borderColor: theme.line }]}
      >
        <Text align="center">{t('component:cancel')}</Text>
      </Touchable>
    </SheetFrame>
  );
}

function Confirmation({
  confirmText,
  cancelText,
  confirmId,
  cancelId,
  mustAnswer = false,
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
    <SheetFrame {...sheet} maskCloses={!mustAnswer}>
      <View style={styles.buttons}>
        <Button color={theme.danger} onPress={confirm} elementId={confirmId}>
          {confirmText || t('component:confirm')}
        </Button>
        <Button type="border" onPress={sheet.onClose} elementId={cancelId}>
          {cancelText || t('component:cancel')}
        </Button>
      </View>
    </SheetFrame>
  );
}

interface SheetFrameProps extends Heading, Presented {
  maskCloses?: boolean;
  children: ReactNode;
}

function SheetFrame({ title, message, maskCloses = true, children, ...sheet }: SheetFrameProps) {
  const theme = useTheme();
  const { bottom } = useWindow();
  const flush = hasMainlandShapes() && [styles.flush, { paddingBottom: bottom }];
  return (
    <Sheet {...sheet} maskCloses={maskCloses} label={title} style={flush}>
      {title && (
        <View style={styles.heading}>
          <Text role="heading" size={20} bold={deviceLook().boldSheetTitles} align="center">
            {title}
          </Text>
          {message && (
            <Text color={theme.subText} align="center">
              {message}
            </Text>
          )}
        </View>
      )}
      {children}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  flush: { marginHorizontal: 0, marginBottom: 0, borderRadius: 10 },
  heading: { gap: 8, paddingHorizontal: 26, paddingTop: 40, paddingBottom: 28 },
  options: { flexGrow: 0, flexShrink: 1 },
  row: { alignItems: 'center', justifyContent: 'center', marginHorizontal: 25, paddingHorizontal: 28 },
  cancel: { marginHorizontal: 0 },
  tick: { position: 'absolute', end: 0 },
  buttons: { gap: 16, paddingHorizontal: 26, paddingBottom: 26 },
});
