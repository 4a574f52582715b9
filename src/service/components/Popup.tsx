import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { Label } from '../../core/ui/Label';
import { Sheet } from '../../core/ui/Sheet';
import { Touchable } from '../../core/ui/Touchable';
import { serviceLook } from '../look';
import { useTexts } from '../texts';

interface PopupProps {
  visible: boolean;
  /** Also what the back key does; a tap beside the popup does nothing. */
  onClose: () => void;
  onAnimationEnd?: (visible: boolean) => void;
  title?: ReactNode;
  /** What a screen reader calls the popup; needed where the title is no text. */
  label?: string;
  noClose?: boolean;
  closeId?: string;
  /** Stands over the title. */
  picture?: ReactNode;
  /** Lies behind the top of the card, a little higher than three quarters of its width. */
  background?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card that slides up from the bottom and stays a little above it. */
export function Popup({
  visible,
  onClose,
  onAnimationEnd,
  title,
  label = typeof title === 'string' ? title : undefined,
  noClose = false,
  closeId = serviceLook().popupCloseId,
  picture,
  background,
  style,
  children,
}: PopupProps) {
  const t = useTexts();
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      onAnimationEnd={onAnimationEnd}
      label={label}
      style={[styles.card, style]}
    >
      {background && (
        <View pointerEvents="none" style={styles.background}>
          {background}
        </View>
      )}
      {picture && <View style={styles.picture}>{picture}</View>}
      {(title || !noClose) && (
        <View style={[styles.header, !noClose && styles.closable]}>
          <Label role="heading" size={20} bold>
            {title}
          </Label>
        </View>
      )}
      {children}
      {!noClose && (
        <Touchable onPress={onClose} elementId={closeId} label={t('common_close')} style={styles.close}>
          <Icon name="close" size={22} />
        </Touchable>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 15, padding: 25 },
  background: { position: 'absolute', top: 0, start: 0, end: 0, aspectRatio: 350 / 265 },
  picture: { alignItems: 'center', marginBottom: 10 },
  header: { minHeight: 26, marginBottom: 15 },
  closable: { paddingEnd: 30 },
  close: {
    position: 'absolute',
    top: 15,
    end: 12,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
