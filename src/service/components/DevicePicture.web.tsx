import { Image } from '../../core/ui/Image';
import type { DevicePictureProps } from './DevicePicture';

/** The stand-in keeps its pictures unencrypted; still only who has the key sees them. */
export function DevicePicture({ uri, cloudKey, style }: DevicePictureProps) {
  return <Image uri={cloudKey ? uri : undefined} fallback={null} style={style} />;
}
