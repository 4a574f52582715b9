import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Slider } from '../../../../core/ui/Slider';
import { Text } from '../../../../core/ui/Text';
import { Unread } from '../../page/Note';
import { usePageWords } from '../../routes';
import { useValue } from '../../values';

const loudest = 100;

/** How loud the device speaks. */
export function Volume() {
  const say = usePageWords();
  const { value, isUnread, readAgain, write } = useValue('volume');
  // The knob stays where the finger has left it until the device has answered.
  const [chosen, setChosen] = useState<number>();
  const title = say('device_volume');

  async function choose(volume: number) {
    setChosen(volume);
    await write(volume);
    setChosen((latest) => (latest === volume ? undefined : latest));
  }

  return (
    <>
      <Slider
        label={title}
        min={0}
        max={loudest}
        value={chosen ?? (value === undefined ? undefined : Number(value))}
        onChange={choose}
        disabled={value === undefined}
      >
        {(volume) => (
          <View style={styles.line}>
            <Text style={styles.title}>{title}</Text>
            {isUnread ? <Unread onPress={readAgain} /> : <Text dim>{volume}</Text>}
          </View>
        )}
      </Slider>
      <View style={styles.line} aria-hidden>
        <Text size={12} dim style={styles.title}>
          0
        </Text>
        <Text size={12} dim>
          {loudest}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
