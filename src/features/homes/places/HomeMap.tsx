import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type MapView from 'react-native-maps';
import { useTheme } from '../../../core/ui/theme';
import type { Region } from '../records';
import type { Address, Spot } from './region';

export interface MapControls {
  addressOf: (spot: Spot) => Promise<Address>;
  moveTo: (region: Region) => void;
}

export interface HomeMapProps {
  ref: Ref<MapControls>;
  /** Where it begins. */
  region: Region;
  /** The user moves it. What it reports before it is touched is no move. */
  onMove: () => void;
  onRest: (region: Region) => void;
}

export function HomeMap({ ref, region, onMove, onRest }: HomeMapProps) {
  // An older host app lacks its native half, which must not keep the module from starting.
  const { default: PhoneMap } = require('react-native-maps') as typeof import('react-native-maps');
  const { dark } = useTheme();
  const map = useRef<MapView>(null);
  const isTouched = useRef(false);
  useImperativeHandle(
    ref,
    () => ({
      addressOf: (spot) => map.current!.addressForCoordinate(spot),
      moveTo(region) {
        isTouched.current = true;
        map.current!.animateToRegion(region);
      },
    }),
    [],
  );
  return (
    <View
      onTouchStart={() => {
        isTouched.current = true;
      }}
      style={styles.map}
    >
      <PhoneMap
        ref={map}
        initialRegion={region}
        userInterfaceStyle={dark ? 'dark' : 'light'}
        showsUserLocation
        showsMyLocationButton={false}
        onRegionChange={() => isTouched.current && onMove()}
        onRegionChangeComplete={(seen) => isTouched.current && onRest(seen)}
        style={styles.map}
      />
    </View>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
