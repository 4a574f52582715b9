import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Slider } from '../../../../core/ui/Slider';
import { Text } from '../../../../core/ui/Text';
import { useTheme } from '../../../../core/ui/theme';
import { Unread } from '../../page/Note';
import { useOnline } from '../../panel';
import { usePageWords } from '../../routes';
import { useValue } from '../../values';

/** How loud the device speaks. */
export function Volume() {
  const say = usePageWords();
  const theme = useTheme();
  const isThere = useOnline();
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
    <Slider
      label={title}
      min={0}
      max={100}
      value={chosen ?? (value === undefined ? undefined : Number(value))}
      onChange={choose}
      disabled={!isThere || value === undefined}
    >
      {(volume) => (
        <View style={styles.line}>
          <Text style={styles.title}>{title}</Text>
          {isUnread ? <Unread onPress={readAgain} /> : <Text color={theme.subText}>{volume}</Text>}
        </View>
      )}
    </Slider>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8 },
  title: { flex: 1 },
});
