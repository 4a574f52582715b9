import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Label } from '../../core/ui/Label';
import { Sheet } from '../../core/ui/Sheet';

export interface PopupProps {
  visible: boolean;
  title?: ReactNode;
  /** Asked for by the back key, and by a tap beside the popup where `maskCloses`. */
  onClose?: () => void;
  maskCloses?: boolean;
  children: ReactNode;
}

/** A sheet with a title. It never closes by itself: the caller owns `visible`. */
export function Popup({
  visible,
  title,
  onClose = () => undefined,
  maskCloses = false,
  children,
}: PopupProps) {
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      maskCloses={maskCloses}
      label={typeof title === 'string' ? title : undefined}
      style={styles.popup}
    >
      <Label role="heading" size={20} bold align="center" style={styles.title}>
        {title}
      </Label>
      {children}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  popup: { paddingTop: 35 },
  title: { lineHeight: 30, marginBottom: 15, paddingHorizontal: 20 },
});
