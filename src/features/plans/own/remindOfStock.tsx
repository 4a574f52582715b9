import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '../../../core/ui/Checkbox';
import { Text } from '../../../core/ui/Text';
import { answerTo } from '../../../service/components/showDialog';
import { useTexts } from '../../../service/texts';
import { idOf } from '../product';
import { say } from '../words';

/**
 * Reminds the user of plans that wait, and tells whether they want to use them. `putOff` is for those who don't want to
 * read it again soon.
 */
export async function remindOfStock(
  choices: Omit<Parameters<typeof answerTo>[0], 'title' | 'content'>,
  putOff: () => Promise<unknown>,
) {
  let notAgain = false;
  const content = (
    <Reminder
      onTick={(ticked) => {
        notAgain = ticked;
      }}
    />
  );
  const answer = await answerTo({ ...choices, title: say('notice'), content });
  if (notAgain) putOff().catch(() => undefined);
  return answer === 'confirm';
}

function Reminder({ onTick }: { onTick: (ticked: boolean) => void }) {
  const t = useTexts();
  const [ticked, setTicked] = useState(false);
  const tick = (next: boolean) => {
    setTicked(next);
    onTick(next);
  };
  return (
    <View style={styles.content}>
      <Text align="center" style={styles.words}>
        {say('stockWaits')}
      </Text>
      <Checkbox
        checked={ticked}
        onChange={tick}
        elementId={idOf('plans.reminder.notAgain')}
        style={styles.tick}
      >
        {t('enable.closeTip')}
      </Checkbox>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  words: { lineHeight: 24 },
  tick: { justifyContent: 'center' },
});
