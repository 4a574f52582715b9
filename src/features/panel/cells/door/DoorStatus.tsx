import { StyleSheet } from 'react-native';
import { Text } from '../../../../core/ui/Text';
import { useAnnounced } from '../../../../core/ui/useAnnounced';
import { colorOf } from '../../colors';
import { Unread, Waiting } from '../../page/Note';
import { Spot } from '../../page/Spot';
import { type NodeProps, useNode } from '../../page/useNode';
import { textOf } from '../../texts';
import { DoorPicture } from './DoorPicture';
import { useDoor } from './doorState';

/** Whether the door is open, as a picture and in words. */
export function DoorStatus(cell: NodeProps) {
  const { settings, spot } = useNode(cell);
  const { state, isUnread, readAgain } = useDoor();
  const { width, height } = cell.place;
  const said = state && textOf(state.words, cell.node.id);
  const announced = useAnnounced(said);
  return (
    <Spot
      {...spot}
      style={[styles.door, { backgroundColor: colorOf(settings.backgroundColor, 'transparent') }]}
    >
      {state || isUnread ? (
        <DoorPicture
          state={state?.picture}
          size={Math.min(Number(width ?? 300), Number(height ?? 300) - 30)}
        />
      ) : (
        <Waiting />
      )}
      {said && (
        <Text {...announced} size={14} bold align="center" color={colorOf(settings.textColor)}>
          {said}
        </Text>
      )}
      {isUnread && <Unread onPress={readAgain} />}
    </Spot>
  );
}

const styles = StyleSheet.create({ door: { alignItems: 'center', justifyContent: 'center', gap: 8 } });
