import { StyleSheet } from 'react-native';
import { Icon } from '../../../core/ui/Icon';
import { Touchable } from '../../../core/ui/Touchable';
import { useTheme } from '../../../core/ui/theme';
import { useTexts } from '../texts';
import { ControlTitle } from './ControlTitle';
import { allAt, type ControlProps } from './control';

export function PowerControl({ properties, light, onChange }: ControlProps) {
  const t = useTexts();
  const theme = useTheme();
  const title = t('groupControl:power');
  const power = light[properties[0]];
  const isOn = power === 1;
  return (
    <>
      <ControlTitle glyph="power" title={title} value={power === undefined ? '--' : undefined} />
      <Touchable
        role="switch"
        label={title}
        aria-checked={power === undefined ? 'mixed' : isOn}
        onPress={() => onChange(allAt(properties, isOn ? 0 : 1))}
        style={[styles.button, { backgroundColor: isOn ? theme.primary : theme.field }]}
      >
        <Icon name="power" size={22} color={isOn ? theme.onPrimary : theme.subText} />
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  button: { height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
});
