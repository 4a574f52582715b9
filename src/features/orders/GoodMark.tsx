import { StyleSheet, View } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { Image } from '../../core/ui/Image';
import { type GoodDrawing, isPlan } from './goodDrawing';

/** The picture of a good. What is not a plan has a ground in a colour of its own. */
export function GoodMark({ drawing, color = '#f18d00' }: { drawing: GoodDrawing; color?: string }) {
  const [glyph, ground, ink] = isPlan(drawing)
    ? ['shield', drawing.label.background, drawing.label.text]
    : ['cloud', color, '#ffffff'];
  return (
    <Image
      name={drawing.picture}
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
