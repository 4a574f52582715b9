import type { ReactElement } from 'react';
import { type DeviceRecord, record } from '../../../core/shell/record';
import { transparent } from '../colors';
import type { PanelRoutes } from '../routes';
import { own, type Settings, settingsOf, type TemplateNode } from '../template';
import { placeOf, type Scale } from './geometry';
import type { NodeProps, NodeView } from './useNode';

export interface Part {
  /** What a template's node of that component draws. */
  view: () => NodeView;
  /** Shows the property that the template names, or lets rules know it: a page reads that when it opens. */
  reads?: true;
}

/** The module says what a page can hold, by component id. */
export interface PanelRecord extends DeviceRecord<PanelRoutes> {
  parts: Record<string, Part>;
}

/** What holds others, each in its own place. It also stands in, unseen, for what this version doesn't know. */
const container = 'ba-container-cfcbec';

type Drawn = ReactElement<NodeProps>;

/**
 * Draws nodes, and again only those that have changed: React passes over the others. In a container, and on the page
 * itself, each has its own place; anywhere else they follow each other.
 */
export function createDrawing(scale: Scale) {
  const { parts } = record<PanelRecord>();
  const before = new Map<TemplateNode, Drawn>();

  return function draw(nodes: TemplateNode[], changed: Record<string, Settings>, isFree = true): Drawn[] {
    return nodes.map((node, key) => {
      const isKnown = Object.hasOwn(parts, node.component);
      const component = isKnown ? node.component : container;
      const changes = own(changed, node.id);
      const children = node.children && draw(node.children, changed, component === container);
      const old = before.get(node);
      if (old && old.props.changes === changes && isSame(old.props.children as Drawn[], children)) return old;

      const told = old ? old.props.settings : settingsOf(node.props);
      const settings = isKnown ? told : { backgroundColor: transparent, ...told };
      const place = old?.props.place ?? placeOf(settings, scale, isFree);
      const View = parts[component].view();
      const drawn = (
        // biome-ignore lint/suspicious/noArrayIndexKey: a template's nodes never change places, and may share an id
        <View key={key} node={node} settings={settings} place={place} changes={changes}>
          {children}
        </View>
      );
      before.set(node, drawn);
      return drawn;
    });
  };
}

const isSame = (old: Drawn[] = [], children: Drawn[] = []) =>
  children.every((child, index) => child === old[index]);
