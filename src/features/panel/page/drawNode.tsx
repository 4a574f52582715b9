import type { ReactElement } from 'react';
import { type DeviceRecord, record } from '../../../core/shell/record';
import type { PanelRoutes } from '../routes';
import { settingsOf, type TemplateNode } from '../template';
import { placeOf, type Scale } from './geometry';
import type { NodeProps, NodeView } from './useNode';

/** The module says what a page can hold, by component id. */
export interface PanelRecord extends DeviceRecord<PanelRoutes> {
  parts: Record<string, { view: () => NodeView }>;
}

/** What holds others, each in its own place. It also stands in for what this version doesn't know. */
const container = 'ba-container-cfcbec';

/** Draws a node and all in it. In a box, and on the page itself, each has its own place; anywhere else they follow each other. */
function drawNode(node: TemplateNode, scale: Scale, isFree: boolean, key: number): ReactElement<NodeProps> {
  const { parts } = record<PanelRecord>();
  const component = Object.hasOwn(parts, node.component) ? node.component : container;
  const View = parts[component].view();
  const settings = settingsOf(node.props);
  return (
    <View key={key} node={node} settings={settings} place={placeOf(settings, scale, isFree)}>
      {node.children?.map((child, index) => drawNode(child, scale, component === container, index))}
    </View>
  );
}

export const drawNodes = (nodes: TemplateNode[] = [], scale: Scale) =>
  nodes.map((node, index) => drawNode(node, scale, true, index));
