import { useContext } from 'react';
import { Switch } from '../../../core/ui/Switch';
import { colorOf } from '../colors';
import { Forbidden, Note, Unread, Waiting } from '../page/Note';
import { Circumstances } from '../page/useNode';
import type { Standing } from '../rights';
import { meaningOf, type Settings, type TemplateNode } from '../template';
import { useAbility } from '../values';
import { choose } from './choose';

interface SwitchValueProps {
  node: TemplateNode;
  settings: Settings;
  standing: Standing;
  label: string;
  /** Whether a logic's key means the chosen value. */
  means?: (key: unknown, chosen: unknown) => boolean;
  width?: number;
  height?: number;
}

/** A property as a switch, which shows what the device does; or why it cannot. */
export function SwitchValue({ node, settings, standing, label, means, ...size }: SwitchValueProps) {
  const name = settings.abilityId?.value;
  const { value, isWaiting, isUnread, readAgain, write } = useAbility(settings.abilityId);
  const { isOnline } = useContext(Circumstances);

  if (!isOnline) return <Note />;
  if (standing === 'forbidden') return <Forbidden />;
  if (name && isWaiting) return <Waiting />;
  if (isUnread) return <Unread onPress={readAgain} />;

  const position = Number(meaningOf(value));
  const press = () =>
    choose({ node, former: value, chosen: position === 1 ? 0 : 1, logics: settings.enumValue, means, write });
  return (
    <Switch
      {...size}
      value={position !== 0}
      onChange={name && standing === 'free' ? press : undefined}
      label={label}
      onColor={colorOf(settings.activeColor)}
      offColor={colorOf(settings.color)}
    />
  );
}
