import { runLogics } from '../actions';
import { isFree } from '../locks';
import type { TemplateNode, ValueLogics } from '../template';

interface Choice {
  node: TemplateNode;
  former: unknown;
  chosen: unknown;
  logics?: ValueLogics[];
  /** Whether a logic's key means the chosen value; mostly only the very same does. */
  means?: (key: unknown, chosen: unknown) => boolean;
  write: (chosen: unknown) => void;
}

const isSame = (key: unknown, value: unknown) => key === value;

/** Tells the template's logics which value is left and which is entered. A logic for the new value does the rest. */
export async function choose({ node, former, chosen, logics = [], means = isSame, write }: Choice) {
  if (!(await isFree(node))) return;
  run(
    'exitCheck',
    logics.filter(({ key }) => key === former),
  );
  const entered = logics.filter(({ key }) => means(key, chosen));
  run('enterCheck', entered);
  if (entered.length === 0) write(chosen);

  function run(event: string, concerned: ValueLogics[]) {
    for (const { name, value } of concerned.flatMap((entry) => entry.value?.value ?? [])) {
      if (name === event) runLogics(node, value);
    }
  }
}
