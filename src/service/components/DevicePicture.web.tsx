import { Backdrop } from './Backdrop';
import type { DevicePictureProps } from './DevicePicture';

/** The stand-in keeps its pictures unencrypted; still only who has the key sees them. */
export function DevicePicture({ uri, cloudKey, style }: DevicePictureProps) {
  return <Backdrop uri={cloudKey ? uri : undefined} style={style} />;
}
