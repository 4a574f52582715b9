import { Image } from '../../core/ui/Image';

/** What a camera looks like, or cameras in general where nobody has a picture of it. */
export function CameraPicture({ uri, size }: { uri?: string; size?: number }) {
  const any = <Image name="device_default" size={size} fit="contain" fallback={null} />;
  return <Image uri={uri} size={size} fit="contain" fallback={any} />;
}
