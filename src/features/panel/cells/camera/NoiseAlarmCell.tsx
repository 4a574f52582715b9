/*
 * Lets the user pick a noise level from 50 to 90 dB and writes it to the device with the save
 * button. A level that the user has moved to is held in chosen, apart from the device's value,
 * until the write has answered. Saving goes through whenFree and finish, and the answer of the
 * write decides whether the page ends. The slider, the words and the scale all rest on the same
 * five levels, so they have to be changed together.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFinish } from '../../../../core/screen/useFinish';
import { Slider } from '../../../../core/ui/Slider';
import { Text } from '../../../../core/ui/Text';
import { Button } from '../../../../device/components/Button';
import { tell, tellFailure } from '../../../../device/failures';
import { colorOf, groundOf } from '../../colors';
import { whenFree } from '../../locks';
import { Value } from '../../page/Note';
import { Spot } from '../../page/Spot';
import { type NodeProps, useNode } from '../../page/useNode';
import { textOf, useTexts } from '../../texts';
import { useValue } from '../../values';

/** What is that loud, in dB, by the key of its words. */
const levels = {
  50: 'ordinary_conversation',
  60: 'lound_talk',
  70: 'interfere',
  80: 'potential_hazards',
  90: 'dangerous',
};

/**
 * One colour for each level, from the quietest to the loudest.
 */
const colors = ['#00f118', '#ffcc00', '#ffa200', '#ff3700', '#c70000'];

/** From which noise on the device raises the alarm. Saving it ends the page. */
export function NoiseAlarmCell(cell: NodeProps) {
  const t = useTexts();
  const { busy, finish } = useFinish();
  const { settings, spot } = useNode(cell);
  const { value, isUnread, readAgain, write } = useValue('ErrorAlertVoiceSetting');
  // Undefined until the user moves the slider; so long the slider follows the value of the device.
  const [chosen, setChosen] = useState<number>();
  const isKnown = value !== undefined;

  const save = whenFree(cell.node, () =>
    finish(async () => {
      // One of the two is known, as the button is disabled before the value has been read. A write
      // that is answered with false also clears the choice, so a step from 70 to 80 that is not
      // taken ends at 70 again. Only a rejection skips the lines below and leaves the choice
      // standing.
      const isTaken = await write(chosen ?? value);
      setChosen(undefined);
      if (isTaken) tell(t('common:saveSuccess'));
      // A level that was not taken keeps the page open for another try.
      return isTaken;
    }, tellFailure),
  );

  return (
    <Spot {...spot} style={[styles.cell, groundOf(settings)]}>
      <Value of={{ isWaiting: !isKnown, isUnread, readAgain }} standing={spot.standing}>
        <View>
          <Slider
            label={t('component:brightness')}
            value={chosen ?? Number(value)}
            min={50}
            max={90}
            step={10}
            textOf={(level) => `${level} dB`}
            colors={colors}
            onChange={setChosen}
          >
            {(level) => <Level of={level} cell={cell.node.id} color={colorOf(settings.textColor)} />}
          </Slider>
          <Scale />
        </View>
      </Value>
      <Button onPress={save} disabled={!isKnown || spot.standing !== 'free'} busy={busy}>
        {t('component:save')}
      </Button>
    </Spot>
  );
}

/**
 * Words exist only for the keys of levels. The slider moves in steps of 10, which meet them all; a
 * finer step would need more entries.
 */
function Level({ of: level, cell, color }: { of?: number; cell: string; color?: string }) {
  return (
    <View style={styles.level}>
      <Text size={36} bold color={color}>
        {level} dB
      </Text>
      <Text size={13} dim style={styles.words}>
        {textOf(levels[level as keyof typeof levels], cell)}
      </Text>
    </View>
  );
}

/** Each level under its place on the slider. */
function Scale() {
  // Object.keys gives whole-number keys in ascending order, so the marks run from 50 to 90 however
  // the table is written. Their text does not scale, because each has a fixed width.
  return (
    <View aria-hidden style={styles.scale}>
      {Object.keys(levels).map((level) => (
        <Text key={level} size={11} allowFontScaling={false} align="center" dim style={styles.mark}>
          {level}dB
        </Text>
      ))}
    </View>
  );
}

/**
 * A mark is 44 wide and the scale starts 8 before the slider, so the middle of the first mark
 * stands 22 - 8 = 14 from the slider's end, and the last one likewise. A change of one width calls
 * for a change of the margin.
 */
const styles = StyleSheet.create({
  cell: { justifyContent: 'space-between', padding: 16 },
  level: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 10, marginBottom: 12 },
  words: { flexShrink: 1 },
  // The knob's way begins and ends half a knob from the slider's ends.
  scale: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: -8 },
  mark: { width: 44 },
});
