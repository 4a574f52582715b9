import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Image, type ImageProps } from '../../core/ui/Image';

/** A box over a picture; without the picture it is only the box. */
export function Backdrop({
  style,
  children,
  ...picture
}: Pick<ImageProps, 'name' | 'uri' | 'fit' | 'mirrors'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}) {
  return (
    <View style={style}>
      <Image {...picture} covers fallback={null} />
      {children}
    </View>
  );
}
