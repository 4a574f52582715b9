import { StyleSheet } from 'react-native';
import { Modal, type ModalProps } from './Modal';
import { useWindow } from './window';

/** A card that slides up and floats above the bottom of the screen. */
export function Sheet({ style, ...modal }: Omit<ModalProps, 'sheet'>) {
  const { bottom } = useWindow();
  return <Modal {...modal} sheet style={[styles.card, { marginBottom: Math.max(bottom, 19) }, style]} />;
}

const styles = StyleSheet.create({ card: { marginHorizontal: 12, borderRadius: 15 } });
