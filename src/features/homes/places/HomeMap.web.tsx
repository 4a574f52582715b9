/*
 * Draws a pretend map for the browser: a background of repeating gradients that slides as the
 * region changes. A drag and a call of `moveTo` both end in `setRegion`, and each render turns
 * that region and the measured size into a background offset. The responder and the controls are
 * made once, so they reach current values through the `latest` ref and not through props or state.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { NativeModules, PanResponder, StyleSheet, View } from 'react-native';
import { useTheme } from '../../../core/ui/theme';
import type { Region } from '../records';
import type { HomeMapProps } from './HomeMap';

/** A browser has none of the phone's maps: this one only has streets to push about. */
export function HomeMap({ ref, region: first, onMove, onRest }: HomeMapProps) {
  const { dark } = useTheme();
  const [region, setRegion] = useState(first);
  // One by one until the first layout, so that a division by the size is never one by zero.
  const [size, setSize] = useState({ width: 1, height: 1 });
  const latest = useRef({ region, size, onMove, onRest });
  latest.current = { region, size, onMove, onRest };

  // `dx` and `dy` count from the start of the drag, so each step is measured from `from`, the
  // region held at the grant. Measured from the latest region, earlier steps would be added again.
  const [{ panHandlers }] = useState(() => {
    let from = first;
    // Half a width to the right with a `longitudeDelta` of 0.02 takes 0.01 off the longitude.
    // Latitude grows upwards but `y` downwards, hence the plus.
    const pushed = (x: number, y: number): Region => {
      const { width, height } = latest.current.size;
      return {
        ...from,
        longitude: from.longitude - (x / width) * from.longitudeDelta,
        latitude: from.latitude + (y / height) * from.latitudeDelta,
      };
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant() {
        from = latest.current.region;
      },
      onPanResponderMove(_, { dx, dy }) {
        latest.current.onMove();
        setRegion(pushed(dx, dy));
      },
      onPanResponderRelease: (_, { dx, dy }) => latest.current.onRest(pushed(dx, dy)),
    });
  });

  useImperativeHandle(
    ref,
    () => ({
      addressOf: (spot) => NativeModules.RNMapsAirModule.getAddressFromCoordinates(0, spot),
      moveTo(region) {
        setRegion(region);
        // No map here comes to rest by itself, so the report is made at once.
        latest.current.onRest(region);
      },
    }),
    [],
  );

  const x = (-region.longitude / region.longitudeDelta) * size.width;
  const y = (region.latitude / region.latitudeDelta) * size.height;
  return (
    <View
      {...panHandlers}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[styles.map, dark ? night : day, { backgroundPosition: `${x}px ${y}px` } as object]}
    />
  );
}

/** Wide streets with narrow ones between them. */
function town(backgroundColor: string, street: string) {
  // The 80 px pattern fits three times into the 240 px tile of `backgroundSize`; a distance that
  // does not divide 240 would show seams.
  const streets = (angle: number, every: number, wide: number) =>
    `repeating-linear-gradient(${angle}deg, ${street} 0 ${wide}px, transparent ${wide}px ${every}px)`;
  const backgroundImage = [streets(90, 240, 14), streets(0, 240, 14), streets(90, 80, 4), streets(0, 80, 4)];
  return { backgroundColor, backgroundImage: backgroundImage.join() } as object;
}

const day = town('#dfe7d8', '#ffffff');
const night = town('#23281f', '#3b4235');

const styles = StyleSheet.create({ map: { flex: 1, backgroundSize: '240px 240px' } as object });
