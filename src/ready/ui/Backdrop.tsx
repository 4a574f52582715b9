import { StyleSheet, View, type ViewProps } from 'react-native';
import { Image, type ImageProps } from '../../core/ui/Image';

/** A box over a picture; without the picture it is only the box. */
export function Backdrop({
  name,
  uri,
  style,
  children,
  ...box
}: ViewProps & Pick<ImageProps, 'name' | 'uri'>) {
  return (
    <View {...box} style={[styles.box, style]}>
      <Image name={name} uri={uri} covers fallback={null} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
