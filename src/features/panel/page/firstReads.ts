import { record } from '../../../core/shell/record';
import type { Wanted } from '../questions';
import { nodesIn, own, settingsOf, type TemplateNode } from '../template';
import type { PanelRecord } from './drawing';

const concerned = ['abilityId', 'bindProperties', 'bindServices'];

/**
 * What a page wants to know of the device as it opens. It is asked for whatever the user may see of the page, since
 * rules wait for it, too.
 */
export function firstReads(nodes?: TemplateNode[]): Wanted {
  const { parts } = record<PanelRecord>();
  const all = nodesIn(nodes).map(({ component, props = [] }) => ({
    isRead: own(parts, component)?.reads,
    ...settingsOf(props.filter(({ name }) => concerned.includes(name))),
  }));
  return {
    properties: all.flatMap(({ isRead, abilityId, bindProperties }) => [
      ...(isRead && abilityId?.value && abilityId.type !== 'services' ? [abilityId.value] : []),
      ...(bindProperties ?? []),
    ]),
    services: all.flatMap(({ bindServices }) => bindServices ?? []),
  };
}
