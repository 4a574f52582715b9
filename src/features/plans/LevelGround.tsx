import { StyleSheet, View } from 'react-native';
import { Image } from '../../core/ui/Image';
import { useWindow } from '../../core/ui/window';
import type { PictureName } from '../../pictures/names';

/** The picture of a level behind the top of its page. */
export function LevelGround({
  picture,
  shape,
  color,
}: {
  picture: PictureName;
  /** Its width over its height. */
  shape: number;
  /** Stands in for the picture until it is there, where white must stand on it. */
  color?: string;
}) {
  const { width } = useWindow();
  return (
    <Image
      name={picture}
      mirrors
      fallback={<View style={[StyleSheet.absoluteFill, { backgroundColor: color }]} />}
      fallbackFirst
      style={{ width, height: width / shape }}
    />
  );
}
