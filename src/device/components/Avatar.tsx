import type { StyleProp, ViewStyle } from 'react-native';
import { Image, type ImageProps } from '../../core/ui/Image';

export interface AvatarProps
  extends Pick<ImageProps, 'name' | 'uri' | 'size' | 'label' | 'fallback' | 'onPress'> {
  /** The corner radius of a picture that is not round. */
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

export function Avatar({ size = 40, radius = size / 2, style, ...rest }: AvatarProps) {
  return <Image {...rest} size={size} style={[{ borderRadius: radius }, style]} />;
}
