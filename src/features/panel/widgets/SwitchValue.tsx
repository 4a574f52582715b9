import { useContext } from 'react';
import { Switch } from '../../../core/ui/Switch';
import { colorOf } from '../colors';
import { Note, Value } from '../page/Note';
import { Circumstances, type NodeSpot } from '../page/useNode';
import { meaningOf, type Settings } from '../template';
import { useAbility } from '../values';
import { choose } from './choose';

interface SwitchValueProps {
  spot: NodeSpot;
  settings: Settings;
  label: string;
  /** Whether a logic's key means the chosen value. */
  means?: (key: unknown, chosen: unknown) => boolean;
  width?: number;
  height?: number;
}

/** Whether the switch is there, and not something in its place. */
export function useHasSwitch({ abilityId }: Settings, { standing }: NodeSpot) {
  const { isWaiting, isUnread } = useAbility(abilityId);
  const { isOnline } = useContext(Circumstances);
  return isOnline && standing !== 'forbidden' && !(abilityId?.value && (isWaiting || isUnread));
}

/** A property as a switch, which shows what the device does; or why it cannot. */
export function SwitchValue({ spot, settings, label, means, ...size }: SwitchValueProps) {
  const name = settings.abilityId?.value;
  const ability = useAbility(settings.abilityId);
  const { isOnline } = useContext(Circumstances);
  if (!isOnline) return <Note />;

  const position = Number(meaningOf(ability.value));
  const press = () =>
    choose({
      node: spot.node,
      ability: settings.abilityId,
      logics: settings.enumValue,
      chosen: position === 1 ? 0 : 1,
      means,
    });
  return (
    <Value of={name ? ability : undefined} standing={spot.standing}>
      <Switch
        {...size}
        value={position !== 0}
        onChange={name && spot.standing === 'free' ? press : undefined}
        label={label}
        onColor={colorOf(settings.activeColor)}
        offColor={colorOf(settings.color)}
      />
    </Value>
  );
}
