import { StyleSheet } from 'react-native';
import { Chevron } from '../../../../core/ui/Chevron';
import { useTheme } from '../../../../core/ui/theme';
import { colorOf } from '../../colors';
import { Spot } from '../../page/Spot';
import { type NodeProps, useNode } from '../../page/useNode';
import { useDevice } from '../../panel';
import { useNavigation } from '../../routes';
import { DeviceHead } from './DeviceHead';

const changeable = ['backgroundColor', 'textColor'] as const;

/** The device itself, and the way to all that is known of it. */
export function DeviceInfoCell(cell: NodeProps) {
  const theme = useTheme();
  const { push } = useNavigation();
  const { look, standing } = useNode(cell, changeable);
  const { name, version, ownerNickname, ownerUserIcon } = useDevice();
  return (
    <Spot
      place={cell.place}
      standing={standing}
      onPress={() => push('setting', { cell: cell.node.id })}
      style={[
        styles.row,
        { backgroundColor: colorOf(look.backgroundColor), borderRadius: look.borderRadius },
      ]}
    >
      <DeviceHead
        name={name}
        color={colorOf(look.textColor)}
        version={version}
        owner={{ name: ownerNickname, picture: ownerUserIcon }}
      >
        <Chevron color={theme.placeholder} />
      </DeviceHead>
    </Spot>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 16 },
});
