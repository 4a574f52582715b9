import { StyleSheet, View } from 'react-native';
import { Icon } from '../../core/ui/Icon';
import { type GoodLook, isPlan } from './goodLook';

/** Stands in for a good's picture until it is there. */
export function GoodMark({ look, color = '#f18d00' }: { look: GoodLook; color?: string }) {
  const plan = isPlan(look);
  return (
    <View
      style={[
        StyleSheet.absoluteFill,
        styles.mark,
        { backgroundColor: plan ? look.label.background : color },
      ]}
    >
      <Icon name={plan ? 'shield' : 'cloud'} size={36} color={plan ? look.label.text : '#ffffff'} />
    </View>
  );
}

const styles = StyleSheet.create({ mark: { alignItems: 'center', justifyContent: 'center' } });
