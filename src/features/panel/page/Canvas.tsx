import { type ReactNode, useEffect, useMemo } from 'react';
import { View } from 'react-native';
import { changesStore } from '../changes';
import { panelStore, useGuest, useOnline } from '../panel';
import { nodesIn, type TemplateNode } from '../template';
import { valuesStore } from '../values';
import { createDrawing } from './drawing';
import { firstReads } from './firstReads';
import { heightOf, useScale } from './geometry';
import { Circumstances } from './useNode';

interface CanvasProps {
  nodes?: TemplateNode[];
  /** It grows with what lies on it. */
  minHeight: number;
  isOverlay?: boolean;
  /** Lies under the nodes. */
  children?: ReactNode;
}

/** What a template lays out: the content of a page, or of a layer over it. */
export function Canvas({ nodes = none, minHeight, isOverlay, children }: CanvasProps) {
  const scale = useScale(isOverlay);
  const draw = useMemo(() => createDrawing(scale), [scale]);
  const drawn = draw(
    nodes,
    changesStore.useStore(({ changes }) => changes.widgets),
  );
  const isOnline = useOnline();
  const isGuest = useGuest();
  const permissions = panelStore.useStore(({ panel }) => panel.permissions);
  const circumstances = useMemo(() => ({ isOnline, isGuest, permissions }), [isOnline, isGuest, permissions]);
  useEffect(() => changesStore.dispatch.changes.show(nodesIn(nodes).map(({ id }) => id)), [nodes]);
  useEffect(() => valuesStore.dispatch.values.follow(firstReads(nodes)), [nodes]);

  return (
    <Circumstances.Provider value={circumstances}>
      <View style={{ height: Math.max(minHeight, heightOf(drawn)) }}>
        {children}
        {drawn}
      </View>
    </Circumstances.Provider>
  );
}

const none: TemplateNode[] = [];
