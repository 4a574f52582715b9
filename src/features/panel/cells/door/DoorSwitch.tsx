import { StyleSheet, View } from 'react-native';
import { cloudText } from '../../../../core/language/texts';
import { Icon } from '../../../../core/ui/Icon';
import { Text } from '../../../../core/ui/Text';
import { Working } from '../../../../core/ui/Working';
import { colorOf } from '../../colors';
import { Unread } from '../../page/Note';
import { Spot } from '../../page/Spot';
import { type NodeProps, useNode } from '../../page/useNode';
import { meaningOf } from '../../template';
import { useValue } from '../../values';

/** Opens and closes a door. Its caption is the product's text for what the door was told last. */
export function DoorSwitch(cell: NodeProps) {
  const { settings, spot } = useNode(cell, { offline: 'grey' });
  const name = settings.abilityId?.value;
  const { value, isWaiting, isUnread, readAgain, write } = useValue(name);
  const isOn = value !== undefined && Number(value) !== 0;
  const fill = isOn ? settings.activeIconBackgroundColor : settings.iconBackgroundColor;
  const ink = colorOf(isOn ? settings.activeIconColor : settings.iconColor);

  return (
    <Spot
      isControl
      {...spot}
      onPress={isWaiting || isUnread ? undefined : () => write(isOn ? 0 : 1)}
      style={[styles.switch, { backgroundColor: colorOf(settings.backgroundColor, 'transparent') }]}
    >
      <View
        style={[
          styles.button,
          { backgroundColor: colorOf(fill, 'transparent'), borderRadius: settings.iconBorderRadius },
          !isOn && { borderWidth: 1, borderColor: colorOf(settings.iconBorderColor, 'transparent') },
        ]}
      >
        <Working busy={isWaiting} color={ink}>
          <Icon name="power" size={28} color={ink} />
        </Working>
      </View>
      {isUnread ? (
        <Unread onPress={readAgain} />
      ) : (
        <Text size={11} align="center" numberOfLines={1} color={colorOf(settings.textColor)}>
          {value === undefined ? '' : cloudText(`${name}_${meaningOf(value)}`)}
        </Text>
      )}
    </Spot>
  );
}

const styles = StyleSheet.create({
  switch: { alignItems: 'center', justifyContent: 'center', gap: 6 },
  button: { width: 95, height: 45, alignItems: 'center', justifyContent: 'center' },
});
