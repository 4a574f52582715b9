/*
 * Shows a slider from 0 to 100 for the volume, with the number above and the ends of the scale
 * below. The value comes from useValue, and its write receives each change that the slider
 * reports.
 */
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
  // Two states of one value: chosen sets the slider's position, while value decides whether it can
  // be moved. Until value is known the slider is disabled, and an undefined chosen is passed on as
  // it is, since Number would make NaN of it.
  const { value, chosen, isUnread, readAgain, write } = useValue('volume');
  const title = say('device_volume');

  return (
    <>
      <Slider
        label={title}
        min={0}
        max={loudest}
        value={chosen === undefined ? undefined : Number(chosen)}
        onChange={write}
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
