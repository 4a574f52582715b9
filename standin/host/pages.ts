import type { World } from '../world';
import type { Operation } from './operations';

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

/** The same for a page that also sets the device: it does what the user has chosen. */
export function sets<Choice>(
  title: string,
  choices: Record<string, Choice>,
  set: (choice: Choice, deviceId: string, world: World) => void,
): Operation {
  const ask = asks(title, choices);
  return async (query, world, container) => {
    const choice = (await ask(query, world, container)) as Choice | null;
    if (choice && world.devices.find(query.deviceId)) set(choice, query.deviceId, world);
    return choice;
  };
}
