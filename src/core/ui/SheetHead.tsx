import { StyleSheet, View } from 'react-native';
import { FitText } from './FitText';
import { Text } from './Text';
import { useTheme } from './theme';

interface SheetHeadProps {
  title?: string;
  cancelText: string;
  confirmText: string;
  onClose: () => void;
  onConfirm: () => void;
  cancelId?: string;
  confirmId?: string;
}

/** What a sheet is about, between the two ways out of it. */
export function SheetHead({
  title,
  cancelText,
  confirmText,
  onClose,
  onConfirm,
  cancelId,
  confirmId,
}: SheetHeadProps) {
  const theme = useTheme();
  return (
    <View style={styles.head}>
      <Text onPress={onClose} elementId={cancelId} hitSlop={16} dim>
        {cancelText}
      </Text>
      <View style={styles.title}>
        <FitText role="heading" lines={2} size={17} smallest={10} bold align="center">
          {title}
        </FitText>
      </View>
      <Text onPress={onConfirm} elementId={confirmId} hitSlop={16} color={theme.primary} bold>
        {confirmText}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 24,
    paddingBottom: 12,
  },
  title: { flex: 1 },
});
