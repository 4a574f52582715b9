import { Image } from '../../core/ui/Image';
import type { DevicePictureProps } from './DevicePicture';

/** The stand-in keeps its pictures unencrypted. */
export function DevicePicture({ uri, style }: DevicePictureProps) {
  return <Image uri={uri} fallback={null} style={style} />;
}
