import { changesStore } from './changes';
import { panelStore } from './panel';
import { type Action, own, settingsOf, type TemplateNode, type TemplateProp } from './template';

/** A node with all that it lies in, which is locked and hidden with it. */
function around(node: TemplateNode): TemplateNode[] {
  const { pages = [], overlay = [] } = panelStore.getState().panel.template;
  const find = (nodes: TemplateNode[] = []): TemplateNode[] =>
    nodes.flatMap((other) => {
      const inside = other === node ? [] : find(other.children);
      return other === node || inside.length > 0 ? [other, ...inside] : [];
    });
  return find(
    [...pages.map(({ main }) => main), ...overlay.map(({ content }) => content)].flatMap(
      (part) => part?.children ?? [],
    ),
  );
}

/** The values by which the template's rules may lock or hide a node. */
export function lockingValues(node: TemplateNode) {
  const ids = around(node).map(({ id }) => id);
  const locks = ({ type, target = '', value }: Action) => {
    if (type !== 'set-component-property' || !ids.includes(target)) return false;
    const { enable, visible } = settingsOf(value as TemplateProp[]);
    return enable !== undefined || visible !== undefined;
  };
  const { restriction = [] } = panelStore.getState().panel.template;
  return restriction
    .filter(({ action = [] }) => action.some(locks))
    .flatMap(({ condition }) => condition?.rules ?? [])
    .map(({ syntax }) => syntax);
}

export function isLocked(node: TemplateNode) {
  const { widgets } = changesStore.getState().changes;
  return around(node).some(({ id }) => {
    const { visible = true, enable = true } = own(widgets, id)?.now ?? {};
    return !visible || !enable;
  });
}
