import type { Operation } from './hostOperations';

/** Opens a page of the host app, which tells what it was asked for. The module does not wait for it. */
export function shows(title: string): Operation {
  return (query, world) => world.show({ title, facts: query });
}

/** Opens a page of the host app and answers with the value of what the user presses there. */
export function asks(title: string, choices: Record<string, unknown>): Operation {
  return (query, world) =>
    new Promise((resolve) => {
      const answers = Object.entries(choices).map(([label, value]) => [label, () => resolve(value ?? null)]);
      const closed = () => resolve(null);
      world.show({ title, facts: query, answers: Object.fromEntries(answers), closed });
    });
}
