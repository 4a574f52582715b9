/*
 * Sets a device's picture beside its name and note, and puts the caller's children below them,
 * past a divider. A grey bar holds the name's place until there is one, so the card keeps its form
 * while the name loads.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../core/ui/Card';
import { Divider } from '../../core/ui/Divider';
import { Label } from '../../core/ui/Label';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { GlyphPicture, type GlyphPictureProps } from '../components/GlyphPicture';

interface DeviceCardProps {
  /** Missing while it is on its way. */
  name?: string;
  /**
   * Size is not among the picked props, because the card sets it to 60 itself.
   */
  picture: Pick<GlyphPictureProps, 'uri' | 'name' | 'glyph'>;
  /** Under the name. */
  note?: ReactNode;
  /** What can be done with the device. */
  children?: ReactNode;
}

/**
 * The name is compared with undefined, so an empty name counts as arrived and shows no bar.
 */
export function DeviceCard({ name, picture, note, children }: DeviceCardProps) {
  const theme = useTheme();
  return (
    <Card>
      <View style={styles.device}>
        <GlyphPicture {...picture} size={60} />
        <View style={styles.words}>
          {name === undefined ? (
            <View style={[styles.toCome, { backgroundColor: theme.tile }]} />
          ) : (
            <Text size={17} bold>
              {name}
            </Text>
          )}
          <Label size={13} dim>
            {note}
          </Label>
        </View>
      </View>
      {children && <Divider />}
      {children}
    </Card>
  );
}

/**
 * The words take the width that is left, and the bar is measured from that: in a card 343 wide,
 * 343 - 32 padding - 60 picture - 14 gap = 237, and 60% of it is about 142.
 */
const styles = StyleSheet.create({
  device: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16 },
  words: { flex: 1, gap: 4 },
  toCome: { width: '60%', height: 14, borderRadius: 7 },
});
