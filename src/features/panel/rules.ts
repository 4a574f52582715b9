import type { Change } from './changes';
import { template } from './panel';
import { type Condition, meaningOf, own, type Rule, settingsOf, type TemplateProp } from './template';

/** Stands for a value that could not be read. Templates may compare with it, too. */
export const unread = '-9999';

/** What was not read is neither low nor high, nor different from anything. */
export function compare(value: unknown, operator: string, expected: unknown): boolean {
  const isEquality = operator === '==' || operator === '===';
  if (value === unread) return isEquality && String(expected) === unread;
  const [left, right] = [meaningOf(value), meaningOf(expected)];
  if (isEquality) return left === right;
  if (operator === '!=' || operator === '!==') return left !== right;
  if (typeof left !== 'number' || typeof right !== 'number') return false;
  const orders = { '<': left < right, '<=': left <= right, '>': left > right, '>=': left >= right };
  return own(orders, operator) ?? false;
}

const join = (operator: string | undefined, left: boolean, right: boolean) =>
  own({ '&&': left && right, '||': left || right }, operator) ?? false;

/**
 * Whether a condition holds. With `changed`, only the comparisons of that key count: one that stands behind another key's
 * is then joined with a no.
 */
export function holds(
  { rules: comparisons = [], operator }: Condition = {},
  valueAt: (key: string) => unknown,
  changed?: string,
): boolean {
  if (comparisons.length === 0) return true;
  return comparisons.reduce((result, { syntax, operator: sign, expect }, index) => {
    if (changed !== undefined && syntax !== changed) return result;
    const holdsItself = compare(valueAt(syntax), sign, expect);
    return index === 0 ? holdsItself : join(operator, result, holdsItself);
  }, false);
}

/** The values on which a condition depends. */
export const valuesIn = ({ rules: comparisons = [] }: Condition = {}) =>
  comparisons.map(({ syntax }) => syntax);

/** Of each template, by the name of a value. */
const found = new WeakMap<Rule[], Map<string, Rule[]>>();

/** The rules that a value may set off. Some devices tell fifty values many times a second. */
function rulesOn(name: string) {
  const { restriction } = template();
  if (!restriction) return [];
  const known = found.get(restriction) ?? new Map<string, Rule[]>();
  found.set(restriction, known);
  const hears = ({ condition }: Rule) => {
    const names = valuesIn(condition);
    return names.length === 0 || names.includes(name);
  };
  const rules = known.get(name) ?? restriction.filter(hears);
  known.set(name, rules);
  return rules;
}

/** What the rules of a template want when a value arrives: changes on the screen, and writes to the device. */
export function reactionsTo(name: string, value: unknown) {
  const changes: Change[] = [];
  const writes: { name: string; value: unknown }[] = [];
  for (const { condition, action = [] } of rulesOn(name)) {
    if (!holds(condition, () => value, name)) continue;
    for (const { type, target = '', value } of action) {
      if (type === 'set-component-property') {
        changes.push({ id: target, changes: settingsOf(value as TemplateProp[]) });
      }
      if (type === 'set-device-property') writes.push({ name: target, value });
    }
  }
  return { changes, writes };
}
