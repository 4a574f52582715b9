import type { NodeProps, OwnStanding } from '../../page/useNode';
import { useNavigation } from '../../routes';
import { TileCell } from '../TileCell';

/** The way to what the device has reported. */
export function MessageCell({ offline, ...cell }: NodeProps & OwnStanding) {
  const { push } = useNavigation();
  return (
    <TileCell
      cell={cell}
      offline={offline}
      glyph="iot_common_icon_message"
      title="message_title"
      onPress={() => push('MessageList', { cell: cell.node.id })}
    />
  );
}

/** The same for products that are not asked while they are away. */
export const DeviceMessageCell = (cell: NodeProps) => <MessageCell {...cell} offline="grey" />;
