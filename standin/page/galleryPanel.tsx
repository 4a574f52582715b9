import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import { useLoad } from '../../src/core/screen/useLoad';
import { readLaunch } from '../../src/core/shell/deviceStart';
import { runSteps } from '../../src/core/shell/start';
import { outOfReach } from '../../src/core/ui/portal';
import { Screen } from '../../src/device/components/Screen';
import { MessageList } from '../../src/features/panel/cells/messages/MessageList';
import { Canvas } from '../../src/features/panel/page/Canvas';
import { panelStore } from '../../src/features/panel/panel';
import { openPanel } from '../../src/features/panel/start';
import type { TemplateNode } from '../../src/features/panel/template';
import { parts } from '../../src/modules/panel/parts';
import { readAlarms } from '../../src/ready/device/readAlarms';
import { Case, Page } from './galleryPage';
import { enterWorld } from './galleryWorld';

const sampler = { cid: 'sampler', did: 'sampler-1', pid: 'sampler' };

/** A panel of the device that has everything, in a world of its own. */
function useSampler() {
  useState(() => enterWorld('panel'));
  const { answer, loading, failed } = useLoad(
    async () => {
      await runSteps([readLaunch, openPanel], { extendParam: JSON.stringify(sampler) }).ready;
      return true;
    },
    { once: true },
  );
  return { isOpen: answer !== undefined, page: { loading: loading && !answer, failed } };
}

/** Every widget, as it usually looks and with all that can be on it, and every cell. */
function Parts() {
  const { isOpen, page } = useSampler();
  const { pages = [] } = panelStore.useStore(({ panel }) => panel.template);
  const nodes = pages.flatMap(({ main }) => main?.children ?? []);
  return (
    <Page title="Panel parts" {...page}>
      {isOpen &&
        Object.keys(parts).map((component) => (
          <Case key={component} title={component}>
            {nodes
              .filter((node) => node.component === component)
              .slice(0, component.startsWith('ba-') ? 2 : 1)
              .map((node) => (
                <Part key={node.id} node={node} />
              ))}
          </Case>
        ))}
    </Page>
  );
}

/** As the panel draws it, but at the top of a place of its own, and beyond every press. */
function Part({ node }: { node: TemplateNode }) {
  const [nodes] = useState(() => [
    { ...node, props: node.props?.filter(({ name }) => name !== 'left' && name !== 'top') },
  ]);
  return (
    <View pointerEvents="none" {...outOfReach(true)}>
      <Canvas nodes={nodes} minHeight={0} />
    </View>
  );
}

function Alarms() {
  const { isOpen, page } = useSampler();
  return isOpen ? <MessageList read={readAlarms} /> : <Screen header={{ title: 'MessageList' }} {...page} />;
}

export const panelExhibits: Record<string, ComponentType> = {
  'Panel parts': Parts,
  'MessageList of every event': Alarms,
};
