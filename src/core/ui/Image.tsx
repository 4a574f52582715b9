import { type ReactNode, useEffect, useState } from 'react';
import { Image as PlatformImage, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PictureName } from '../../pictures/names';
import { isRightToLeft } from '../language/texts';
import { record } from '../shell/record';
import { Icon } from './Icon';
import { Picture } from './Picture';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useTheme } from './theme';

export interface ImageProps {
  /** A picture of the module's own, from its table in `src/pictures/`. */
  name?: PictureName;
  /** The address of any other picture. */
  uri?: string;
  size?: number;
  /** As large as the view that it stands in, padding and all. */
  covers?: boolean;
  fit?: 'contain' | 'cover' | 'stretch';
  /** The height follows the picture's proportions; it is 0 until these are known. */
  autoHeight?: boolean;
  /** For pictures that point along the reading direction. */
  mirrors?: boolean;
  /** What the picture shows; without it, it is an ornament. The tile that stands in for a missing picture says it too. */
  label?: string;
  /** Stands in for a missing picture in place of the tile; null leaves its place empty. */
  fallback?: ReactNode;
  /** Shows the fallback also while the picture is on its way. */
  fallbackFirst?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  hitSlop?: number;
  elementId?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Image({
  name,
  uri,
  size = 44,
  covers = false,
  fit = 'cover',
  autoHeight = false,
  mirrors = false,
  label,
  fallback = <MissingPicture label={label ?? name} large={size >= 72} />,
  fallbackFirst = false,
  disabled,
  onPress,
  hitSlop,
  elementId,
  style,
  children,
}: ImageProps) {
  const address = uri || (name && record().look.pictureAddress?.(name));
  const [failed, setFailed] = useState<string>();
  const [loaded, setLoaded] = useState<string>();
  const proportions = useProportions(autoHeight ? address : undefined);
  const missing = !address || failed === address;
  const tall = autoHeight && (proportions ? { height: undefined, aspectRatio: proportions } : { height: 0 });

  const picture = (
    <View
      {...(label && !onPress ? { accessible: true, role: 'img', 'aria-label': label } : undefined)}
      style={[
        styles.box,
        covers ? StyleSheet.absoluteFill : { width: size, height: size },
        { opacity: disabled ? 0.4 : 1 },
        tall,
        mirrors && isRightToLeft() && styles.mirrored,
        style,
      ]}
    >
      {(missing || (fallbackFirst && loaded !== address)) && fallback}
      {!missing && (
        <Picture
          source={{ uri: address }}
          resizeMode={fit}
          style={StyleSheet.absoluteFill}
          onLoad={() => setLoaded(address)}
          onError={() => setFailed(address)}
        />
      )}
      {children}
    </View>
  );
  if (!onPress) return picture;
  return (
    <Touchable onPress={onPress} disabled={disabled} hitSlop={hitSlop} elementId={elementId} label={label}>
      {picture}
    </Touchable>
  );
}

function MissingPicture({ label, large }: { label?: string; large: boolean }) {
  const theme = useTheme();
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.tile, { backgroundColor: theme.tile }]}>
      <Icon name="picture" size={large ? 32 : 18} color={theme.placeholder} />
      {large && label && (
        <Text size={11} dim align="center" numberOfLines={2}>
          {label}
        </Text>
      )}
    </View>
  );
}

/** Width over height of the picture at an address, once it is known. */
function useProportions(address?: string) {
  const [known, setKnown] = useState<{ address: string; proportions: number }>();
  useEffect(() => {
    if (!address) return;
    let current = true;
    PlatformImage.getSize(
      address,
      (width, height) => current && setKnown({ address, proportions: width / height }),
      () => undefined,
    );
    return () => {
      current = false;
    };
  }, [address]);
  return known?.address === address ? known?.proportions : undefined;
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  mirrored: { transform: [{ scaleX: -1 }] },
  tile: { alignItems: 'center', justifyContent: 'center', gap: 6, padding: 4 },
});
