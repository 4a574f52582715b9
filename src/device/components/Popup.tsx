import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Label } from '../../core/ui/Label';
import { Sheet } from '../../core/ui/Sheet';
import { SheetHead } from '../../core/ui/SheetHead';
import { useTexts } from '../texts';

interface PopupProps {
  visible: boolean;
  title?: ReactNode;
  /** Asked for by the back key, and by a tap beside the popup where `maskCloses`. */
  onClose?: () => void;
  onAnimationEnd?: (visible: boolean) => void;
  maskCloses?: boolean;
  /** With it, the words to confirm and to cancel stand beside the title. */
  onConfirm?: () => void;
  confirmText?: string;
  cancelText?: string;
  children: ReactNode;
}

/** A sheet with a title. It never closes by itself: the caller owns `visible`. */
export function Popup({
  visible,
  title,
  onClose = () => undefined,
  onAnimationEnd,
  maskCloses = false,
  onConfirm,
  confirmText,
  cancelText,
  children,
}: PopupProps) {
  const t = useTexts();
  const label = typeof title === 'string' ? title : undefined;
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      onAnimationEnd={onAnimationEnd}
      maskCloses={maskCloses}
      label={label}
      style={!onConfirm && styles.popup}
    >
      {onConfirm ? (
        <SheetHead
          title={label}
          cancelText={cancelText ?? t('component:cancel')}
          confirmText={confirmText ?? t('component:confirm')}
          onClose={onClose}
          onConfirm={onConfirm}
        />
      ) : (
        <Label role="heading" size={20} bold align="center" style={styles.title}>
          {title}
        </Label>
      )}
      {children}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  popup: { paddingTop: 35 },
  title: { lineHeight: 30, marginBottom: 15, paddingHorizontal: 20 },
});
