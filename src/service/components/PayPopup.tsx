import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../core/ui/Text';
import { colors } from '../colors';
import { useTexts } from '../texts';
import { Popup } from './Popup';

/** Holds the ways to pay an order that waits for its money, and the time that is left for it. */
export function PayPopup({
  visible,
  onClose,
  leftTime,
  noTitle = false,
  children,
}: {
  visible: boolean;
  onClose: () => void;
  leftTime?: ReactNode;
  noTitle?: boolean;
  children?: ReactNode;
}) {
  const t = useTexts();
  const label = t('myService.order.leftTime');
  const title = (
    <View style={styles.title}>
      <Text role="heading" size={20} bold>
        {label}
      </Text>
      <Text size={20} bold color={colors.theme} style={styles.time}>
        {leftTime}
      </Text>
    </View>
  );
  return (
    <Popup
      visible={visible}
      onClose={onClose}
      title={noTitle ? undefined : title}
      label={label}
      closeId="QuvoProtectModal_close_317ef0"
    >
      {children}
    </Popup>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  // Digits of one width keep the countdown from trembling.
  time: { fontVariant: ['tabular-nums'] },
});
