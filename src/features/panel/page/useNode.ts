import { type ComponentType, type ReactNode, useEffect, useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import { runLogics } from '../actions';
import { looksStore } from '../looks';
import { isGuest, isOnline, panelStore } from '../panel';
import { type Standing, standingOf } from '../rights';
import { own, type Settings, type TemplateNode } from '../template';

/** What the view of a widget or cell is given. */
export interface NodeProps {
  node: TemplateNode;
  settings: Settings;
  place: ViewStyle;
  /** The nodes in it, drawn. */
  children?: ReactNode;
}

export type NodeView = ComponentType<NodeProps>;

/**
 * How a node looks at the moment, and what its user may do with it. `changeable` names the settings that rules and
 * presses can change on it, beside its being seen and used.
 */
export function useNode({ node, settings }: NodeProps, changeable: readonly (keyof Settings)[] = []) {
  const { id } = node;
  const changes = looksStore.useStore(({ looks }) => own(looks.widgets, id)?.now);
  const standing = panelStore.useStore(({ panel: { device, permissions } }) => {
    const { rule, abilityId, offlineStyle } = settings;
    const given = standingOf(rule, abilityId, { permissions, isGuest: isGuest(device) });
    return given === 'free' && !isOnline(device) && String(offlineStyle) === '0' ? 'grey' : given;
  });
  useEffect(() => looksStore.dispatch.looks.show(id), [id]);

  const look = useMemo(() => {
    if (!changes) return settings;
    const taken = changeable.filter((name) => Object.hasOwn(changes, name));
    return { ...settings, ...Object.fromEntries(taken.map((name) => [name, changes[name]])) };
  }, [settings, changes, changeable]);

  return {
    look,
    standing: standing === 'free' ? standingByRules(changes) : standing,
    /** Runs the node's logics of a name. */
    ask: (logic?: string) => runLogics(node, logic),
  };
}

/** A device that is away greys its widgets before anything else hides them. */
function standingByRules({ visible = true, enable = true }: Settings = {}): Standing {
  if (!visible) return 'hidden';
  return enable ? 'free' : 'grey';
}
