/*
 * Draws a device with its parts and, where `onMove` is given, a button on each line that moves it
 * to the other side of the room page. The line of the device moves it whole, the line of a part
 * only that part. Nothing is moved here: the press reports the side it came from, the device and
 * perhaps the part, and the parent changes the lists.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../../../core/ui/Icon';
import { Touchable } from '../../../core/ui/Touchable';
import { useTheme } from '../../../core/ui/theme';
import { DeviceTreeRow } from '../../../device/devices/DeviceTreeRow';
import { asOneView, nameOf, partsOf, type TreeDevice } from '../../../device/devices/deviceTree';
import { DeviceLines } from '../devices/DeviceLines';
import type { HomeDevice } from '../records';
import { useTexts } from '../texts';
import type { Side } from './roomDevices';

interface RoomDeviceRowProps {
  device: HomeDevice;
  side: Side;
  /** Other parts of it stand on the other side. */
  isSplit: boolean;
  /** The room takes no more. */
  isFull: boolean;
  /** Only for who may change the room. */
  onMove?: (from: Side, device: HomeDevice, part?: HomeDevice) => void;
  /** Moves the row within the room. */
  handle?: ReactNode;
}

/** A device that can be put into a room or taken out of it, whole or in parts. */
export const RoomDeviceRow = memo(function RoomDeviceRow({
  device,
  side,
  isSplit,
  isFull,
  onMove,
  handle,
}: RoomDeviceRowProps) {
  const whole = asOneView(device);
  // A split device lists all the parts it has on this side, even a single one, since the user has
  // to see which of them are here. Channels come before the `apList`, and a missing list counts as
  // empty. For any other device `partsOf` decides.
  const parts = isSplit ? [...(whole.channelList ?? []), ...(whole.apList ?? [])] : partsOf(whole);
  // Compares objects, so the tree row has to be given `device` itself and not `whole`. With
  // another object the device's line would count as a part: it would lose its drag handle, and a
  // press would name the device as its own part.
  const isWhole = (one: TreeDevice) => one === device;
  return (
    <DeviceTreeRow
      device={device}
      parts={parts}
      leadOf={
        onMove &&
        ((one) => (
          <MoveButton
            name={nameOf(one)}
            side={side}
            disabled={isFull && side === 'elsewhere'}
            onPress={() => onMove(side, device, isWhole(one) ? undefined : one)}
            elementId={
              isWhole(one) ? 'roomManagement_deviceSetting_000001' : 'roomManagement_deviceSetting_000003'
            }
          />
        ))
      }
      linesOf={(one) => <DeviceLines device={one} withRoom />}
      controlOf={(one) => isWhole(one) && handle}
      foldId="roomManagement_deviceSetting_000002"
    />
  );
});

/**
 * `disabled` comes only from a full room on the `elsewhere` side; taking out has to stay possible,
 * or a full room could never be emptied.
 */
interface MoveButtonProps {
  name: string;
  side: Side;
  disabled: boolean;
  onPress: () => void;
  elementId: string;
}

/**
 * What is left in `rest` goes to the `Touchable` as it is, so a new prop lands there unless it is
 * taken out here.
 */
function MoveButton({ name, side, ...rest }: MoveButtonProps) {
  const t = useTexts();
  const theme = useTheme();
  const isHere = side === 'here';
  return (
    <Touchable
      {...rest}
      label={t(isHere ? 'roomManager:take_out' : 'roomManager:put_in', { name })}
      throttle={false}
      style={[styles.button, rest.disabled && styles.disabled]}
    >
      <Icon name={isHere ? 'remove' : 'add'} size={22} color={[isHere ? theme.danger : theme.success]} />
    </Touchable>
  );
}

/**
 * The button fills the height of its line and is twice as wide as its 22 px icon, which gives the
 * finger more than the picture.
 */
const styles = StyleSheet.create({
  button: { width: 44, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.3 },
});
