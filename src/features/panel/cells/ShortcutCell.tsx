/*
 * Asks the host to create a shortcut to the launched device under the device's name, and drops a
 * failure without telling the user.
 */
import { host } from '../../../core/bridge/operations';
import type { NodeProps } from '../page/useNode';
import { launchedDevice, useDevice } from '../panel';
import { CellRow } from './CellRow';

/** Puts the device on the phone's home screen. */
export function ShortcutCell(cell: NodeProps) {
  // The default matters: encodeURIComponent turns undefined into the text 'undefined', which would
  // go out as the picture's address.
  const { name, productIcon = '' } = useDevice();
  const create = () => {
    host
      .createDeviceShortcut({
        ...launchedDevice(),
        channelId: '0',
        deviceImageUrl: encodeURIComponent(productIcon),
        shortcutName: name,
      })
      .catch(() => undefined);
  };
  return <CellRow cell={cell} glyph="shortcut" title="shortcut_shortcutConf" onPress={create} />;
}
