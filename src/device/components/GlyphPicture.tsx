import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '../../core/ui/glyphs';
import { Icon } from '../../core/ui/Icon';
import { Image, type ImageProps } from '../../core/ui/Image';
import { useTheme } from '../../core/ui/theme';

export interface GlyphPictureProps extends Pick<ImageProps, 'name' | 'uri' | 'size' | 'style'> {
  /** Stands in for the picture until it comes, and where there is none. */
  glyph: GlyphName;
  round?: boolean;
}

/** The picture of a device, a person or a right. */
export function GlyphPicture({ glyph, size = 44, round = false, style, ...picture }: GlyphPictureProps) {
  const theme = useTheme();
  const radius = round ? size / 2 : size / 4;
  return (
    <Image
      {...picture}
      size={size}
      fallbackFirst
      fit={round ? 'cover' : 'contain'}
      style={[{ borderRadius: radius, backgroundColor: theme.tile }, style]}
      fallback={
        <View style={[StyleSheet.absoluteFill, styles.tile]}>
          <Icon name={glyph} size={size * 0.56} color={theme.primary} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center' },
});
