import { parts } from '../../src/modules/panel/parts';
import type { ProductNode } from './product';
import { sampler } from './sampler';

test('the sampler has all that a panel can hold', () => {
  const componentsOf = (nodes: ProductNode[] = []): string[] =>
    nodes.flatMap(({ component, children }) => [component, ...componentsOf(children)]);
  const held = componentsOf(sampler.pages.flatMap(({ nodes }) => nodes));

  expect(Object.keys(parts).filter((component) => !held.includes(component))).toEqual([]);
});
