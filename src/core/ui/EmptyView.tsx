import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { PictureName } from '../../pictures/names';
import { Illustration } from './Illustration';
import { Image } from './Image';
import { Label } from './Label';
import { Touchable } from './Touchable';
import { useTheme } from './theme';

interface EmptyViewProps {
  title?: ReactNode;
  message?: string;
  /** What a press brings, in the colour of a link. */
  link?: string;
  /** A scene among the module's own pictures, in place of the list with nothing on it. */
  scene?: PictureName;
  /** Any other picture. */
  picture?: ReactNode;
  onPress?: () => void;
  elementId?: string;
  style?: StyleProp<ViewStyle>;
  /** What helps, where that is a button of its own. */
  children?: ReactNode;
}

/** Says why there is nothing to see. The whole view can be pressed. */
export function EmptyView({
  title,
  message,
  link,
  scene,
  picture = <Scene name={scene} />,
  onPress,
  elementId,
  style,
  children,
}: EmptyViewProps) {
  const theme = useTheme();
  return (
    <Touchable onPress={onPress} elementId={elementId} style={[styles.empty, style]}>
      {picture}
      <Label size={15} align="center">
        {title}
      </Label>
      <Label size={15} align="center" color={theme.link}>
        {link}
      </Label>
      <Label size={13} align="center" dim>
        {message}
      </Label>
      {children}
    </Touchable>
  );
}

function Scene({ name }: { name?: PictureName }) {
  const general = <Illustration name="empty" />;
  if (!name) return general;
  return <Image name={name} fit="contain" fallback={general} style={styles.scene} />;
}

const styles = StyleSheet.create({
  scene: { width: 160, height: 120 },
  empty: {
    flexGrow: 1,
    minHeight: 320,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 32,
    paddingBottom: 48,
  },
});
