/*
 * Shows what the lenses of one inspection saw, as a carousel with one page per lens. The frame is
 * measured first, because the carousel needs a width in numbers. One key is loaded for the whole
 * run and shared by its pages. Each page then decides from its lens's outcome whether to show a
 * drawing with a reason, the real picture or a neutral drawing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../../core/screen/useLoad';
import { Carousel } from '../../../core/ui/Carousel';
import { Image } from '../../../core/ui/Image';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { DevicePicture } from '../../../service/components/DevicePicture';
import { useTexts } from '../../../service/texts';
import { causeLooks, isCause, outcomeOf } from './causes';
import type { LensReport, Run } from './records';
import { lensNameOf } from './runReport';

/** What each lens saw, or why it saw nothing. */
export function RunPictures({ run }: { run: Run }) {
  // Stays 0 until the first layout, and the carousel is not mounted before that.
  const [width, setWidth] = useState(0);
  const { answer: cloudKey } = useLoad(run.readKey, { about: run, once: true });
  // The carousel is keyed by the run's creation time, so another run mounts a new one that does
  // not inherit the old one's state.
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.frame}>
      {width > 0 && (
        <Carousel
          key={run.createTime}
          data={run.reports}
          width={width}
          renderItem={(lens) => <LensPicture lens={lens} run={run} cloudKey={cloudKey} />}
        />
      )}
    </View>
  );
}

function LensPicture({ lens, run, cloudKey }: { lens: LensReport; run: Run; cloudKey?: string }) {
  const t = useTexts();
  // Undefined where the lens was not inspected at all, which is a case of its own below.
  const outcome = outcomeOf(lens);
  const name = lensNameOf(lens, run);
  // The order matters: a cause hides even an existing picture, then the picture is used, then the
  // neutral drawing. A lens without any outcome or picture leaves just the grey box, with its name
  // if it has one.
  return (
    <View style={styles.picture}>
      {isCause(outcome) ? (
        <>
          <Image name={causeLooks[outcome].large} covers fallback={null} />
          <Text size={14} align="center" color={colors.tip} style={styles.why}>
            {t(causeLooks[outcome].text)}
          </Text>
        </>
      ) : lens.bigImg ? (
        <DevicePicture
          uri={lens.bigImg}
          deviceId={lens.deviceId}
          cloudKey={cloudKey}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        outcome && <Image name="noNormalBig" covers fallback={null} />
      )}
      {name && (
        <Text size={12} color={colors.white} style={styles.lens}>
          {name}
        </Text>
      )}
    </View>
  );
}

/**
 * The ratio gives each picture its height from its width, so one 320 wide is 180 high. Whatever
 * fills or covers it is clipped to the rounded corners.
 */
const styles = StyleSheet.create({
  frame: { minHeight: 60 },
  picture: {
    aspectRatio: 16 / 9,
    borderRadius: 10,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    backgroundColor: colors.secondaryGray,
  },
  why: { padding: 12 },
  lens: {
    position: 'absolute',
    top: 10,
    start: 10,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 9,
    overflow: 'hidden',
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
});
