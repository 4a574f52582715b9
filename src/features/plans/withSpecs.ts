import { recordIn } from '../../core/shell/json';

/** Some goods say more of themselves in a record of their own, which counts more than what stands beside it. */
export function withSpecs<Good>(good: Good & { specJson?: string | object }): Good {
  const { specJson } = good;
  return { ...good, ...(typeof specJson === 'string' ? recordIn(specJson) : specJson) };
}
