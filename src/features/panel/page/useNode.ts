import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import type { ViewStyle } from 'react-native';
import { lockOf } from '../locks';
import { type Permissions, type Standing, standingOf } from '../rights';
import type { Settings, TemplateNode } from '../template';

/** What the view of a widget or cell is given. */
export interface NodeProps {
  node: TemplateNode;
  settings: Settings;
  place: ViewStyle;
  /** What rules and presses have changed of its settings. */
  changes?: Settings;
  /** The nodes in it, drawn. */
  children?: ReactNode;
}

export type NodeView = ComponentType<NodeProps>;

/** What decides for all nodes of a page alike. It changes so seldom that each needn't follow the store for it. */
export const Circumstances = createContext<{
  isOnline: boolean;
  isGuest: boolean;
  permissions?: Permissions;
}>({ isOnline: true, isGuest: false });

/** How a cell stands by itself, whatever its template says. */
export interface OwnStanding {
  /** While the device is away; mostly grey, where the cell asks the device for something. */
  offline?: Standing;
  /** For those who have the device from its owner. */
  guest?: Standing;
}

/** Where a node lies, and how it stands. */
export interface NodeSpot {
  node: TemplateNode;
  place: ViewStyle;
  standing: Standing;
}

interface NodeRules extends OwnStanding {
  /** The settings that rules and presses can change on it, beside its being seen and used. */
  changeable?: readonly (keyof Settings)[];
}

/** How a node looks at the moment, and what its user may do with it. */
export function useNode(
  { node, place, settings, changes }: NodeProps,
  { changeable = ['backgroundColor', 'textColor'], offline = 'free', guest = 'free' }: NodeRules = {},
) {
  const around = useContext(Circumstances);
  const standing = firstBar(
    standingOf(settings.rule, settings.abilityId, around),
    // A device that is away greys its widgets before anything else hides them.
    !around.isOnline && String(settings.offlineStyle) === '0' && 'grey',
    lockOf(changes),
    !around.isOnline && offline,
    around.isGuest && guest,
  );
  return {
    settings: changes ? changed(settings, changes, changeable) : settings,
    spot: { node, place, standing } satisfies NodeSpot,
  };
}

const firstBar = (...bars: (Standing | false)[]): Standing =>
  bars.find((standing) => standing && standing !== 'free') || 'free';

function changed(settings: Settings, changes: Settings, changeable: readonly (keyof Settings)[]): Settings {
  const taken = changeable.filter((name) => Object.hasOwn(changes, name));
  return { ...settings, ...Object.fromEntries(taken.map((name) => [name, changes[name]])) };
}
