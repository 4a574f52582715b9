import { StyleSheet, View } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { Image } from '../../core/ui/Image';
import { type GoodLook, isPlan } from './goodLook';

/** The picture of a good. What is not a plan has a ground in a colour of its own. */
export function GoodMark({ look, color = '#f18d00' }: { look: GoodLook; color?: string }) {
  const [glyph, ground, ink] = isPlan(look)
    ? ['shield', look.label.background, look.label.text]
    : ['cloud', color, '#ffffff'];
  return (
    <Image
      name={look.picture}
      size={72}
      fit="contain"
      fallbackFirst
      fallback={
        <View style={[StyleSheet.absoluteFill, styles.center]}>
          <Icon name={glyph} size={36} color={ink} />
        </View>
      }
      style={[styles.mark, { backgroundColor: ground }]}
    />
  );
}

const styles = StyleSheet.create({
  mark: { borderRadius: 18 },
  center: { alignItems: 'center', justifyContent: 'center' },
});
