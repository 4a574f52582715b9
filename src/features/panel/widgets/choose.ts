import { runLogics } from '../actions';
import { whenFree } from '../locks';
import { type Ability, meaningOf, type TemplateNode, type ValueLogics } from '../template';
import { knownValue, valuesStore } from '../values';

interface Choice {
  node: TemplateNode;
  ability?: Ability;
  logics?: ValueLogics[];
  chosen: unknown;
  /** Whether a logic's key means the chosen value; mostly only the very same does. */
  means?: (key: unknown, chosen: unknown) => boolean;
}

const isSame = (key: unknown, value: unknown) => key === value;

/**
 * Gives another value to what a widget stands for. The template's logics hear which one is left and which is entered; a
 * logic for the new one does the rest.
 */
export const choose = ({ node, ability, logics = [], chosen, means = isSame }: Choice) =>
  whenFree(node, () => {
    const { value: name = '' } = ability ?? {};
    // Others may have changed it while the user chose.
    const former = knownValue(name);
    if (meaningOf(chosen) === meaningOf(former)) return;
    const left = logics.filter(({ key }) => key === former);
    const entered = logics.filter(({ key }) => means(key, chosen));
    for (const { value } of [...asked(left, 'exitCheck'), ...asked(entered, 'enterCheck')]) {
      runLogics(node, value);
    }
    if (entered.length === 0) valuesStore.dispatch.values.writeChoice({ name, value: chosen });
  })();

/** The logics that values ask for at an event. */
const asked = (values: ValueLogics[], event: string) =>
  values.flatMap(({ value }) => value?.value ?? []).filter(({ name }) => name === event);
