import { StyleSheet, View } from 'react-native';
import { clickProps } from '../../../core/ui/clicks';
import { FitText } from '../../../core/ui/FitText';
import { Icon } from '../../../core/ui/Icon';
import { Image } from '../../../core/ui/Image';
import { Touchable } from '../../../core/ui/Touchable';
import { colors } from '../../../service/colors';
import { useTexts } from '../../../service/texts';
import type { AiType } from './aiTypes';

interface AiTileProps {
  type: AiType;
  on: boolean;
  /** The cloud finds nothing in recordings that it doesn't keep. */
  disabled?: boolean;
  onChange: (on: boolean) => void;
  elementId: string;
  /** How the host's analytics know all tiles together. */
  groupId?: string;
}

/** One kind of finding, to be switched on and off; several stand side by side. */
export function AiTile({ type, on, disabled = false, onChange, elementId, groupId }: AiTileProps) {
  const t = useTexts();
  const name = t(type.text);
  return (
    <Touchable
      role="checkbox"
      label={name}
      aria-checked={on}
      disabled={disabled}
      onPress={() => onChange(!on)}
      elementId={elementId}
      style={[styles.tile, disabled && styles.disabled]}
    >
      <View {...clickProps(groupId)}>
        <Image name={type.picture(on)} size={56} fallback={null} />
        <View style={styles.mark}>
          <Icon name={on ? 'checked' : 'unchecked'} size={18} />
        </View>
      </View>
      <FitText lines={2} size={13} smallest={9} align="center" color={on ? colors.text : colors.secondaryTip}>
        {name}
      </FitText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, alignItems: 'center', gap: 8, paddingVertical: 4 },
  disabled: { opacity: 0.5 },
  mark: { position: 'absolute', top: -4, end: -4, borderRadius: 9, backgroundColor: colors.white },
});
