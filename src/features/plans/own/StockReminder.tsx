import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '../../../core/ui/Checkbox';
import { Text } from '../../../core/ui/Text';
import { DialogCard } from '../../../service/components/DialogCard';
import { useTexts } from '../../../service/texts';
import { idOf } from '../product';
import { useWords } from '../words';

/** Reminds the user of plans that wait. `onClose` hears whether they want to read it again soon. */
export function StockReminder({
  visible,
  onClose,
  onUse,
  ...dialog
}: {
  visible: boolean;
  onClose: (notAgain: boolean) => void;
  /** The way to the plans, where they are on another screen. */
  onUse?: () => void;
} & Pick<
  Parameters<typeof DialogCard>[0],
  'stacked' | 'confirmText' | 'cancelText' | 'confirmId' | 'cancelId'
>) {
  const t = useTexts();
  const say = useWords();
  const [notAgain, setNotAgain] = useState(false);
  const close = () => onClose(notAgain);
  return (
    <DialogCard
      {...dialog}
      visible={visible}
      title={say('notice')}
      content={
        <View style={styles.content}>
          <Text align="center" style={styles.words}>
            {say('stockWaits')}
          </Text>
          <Checkbox
            checked={notAgain}
            onChange={setNotAgain}
            elementId={idOf('plans.reminder.notAgain')}
            style={styles.tick}
          >
            {t('enable.closeTip')}
          </Checkbox>
        </View>
      }
      onClose={close}
      onCancel={onUse && close}
      onConfirm={() => {
        close();
        onUse?.();
      }}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  words: { lineHeight: 24 },
  tick: { justifyContent: 'center' },
});
