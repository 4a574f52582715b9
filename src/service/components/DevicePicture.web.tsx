import { View } from 'react-native';
import { Image } from '../../core/ui/Image';
import type { DevicePictureProps } from './DevicePicture';

/** The stand-in keeps its pictures unencrypted; still only who has the key sees them. */
export const DevicePicture = ({ uri, cloudKey, style }: DevicePictureProps) => (
  <View style={style}>
    <Image uri={cloudKey ? uri : undefined} covers fallback={null} />
  </View>
);
