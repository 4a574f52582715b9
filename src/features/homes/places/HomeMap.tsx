import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type MapView from 'react-native-maps';
import { useTheme } from '../../../core/ui/theme';
import type { Address, Region, Spot } from './region';

export interface AddressFinder {
  addressOf: (spot: Spot) => Promise<Address>;
}

export interface HomeMapProps {
  ref: Ref<AddressFinder>;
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
  useImperativeHandle(ref, () => ({ addressOf: (spot) => map.current!.addressForCoordinate(spot) }), []);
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
        showsMyLocationButton
        onRegionChange={() => isTouched.current && onMove()}
        onRegionChangeComplete={(seen) => isTouched.current && onRest(seen)}
        style={styles.map}
      />
    </View>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
