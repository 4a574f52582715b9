import { setTimeout as passed } from 'node:timers/promises';
import { hostModules } from '../../standin/entries';
import { createHeadlessPhone } from '../../standin/headless/headlessPhone';
import type { World } from '../../standin/world';
import type { Bundle } from '../bundler';
import { type Answers, addressOf, type CloudAnswer, type Start } from './answers';

const patience = 30_000;
/** In this time a first screen asks what it is glad to know. */
const aftermath = 1000;

/** Opens a module's first entry in the stand-in world and keeps what host and cloud answer. */
export async function recordStart(base: Bundle, own: Bundle): Promise<Start> {
  const phone = createHeadlessPhone({ system: 'android' }, (name) => (name === 'base' ? base : own));
  const { world } = phone;
  const answers = listenTo(world);
  const [entry, { example }] = Object.entries(hostModules[own.name].entries)[0];
  await world.open(entry, example);
  const isThere = await Promise.race([phone.drawn.then(() => true), passed(patience, false)]);
  await passed(aftermath);
  phone.end();
  if (!isThere) throw new Error(`${own.name} has no first screen. ${[...phone.faults].join('\n')}`);
  const [container] = world.containers;
  return {
    entry,
    launch: container.launch,
    hostModules: Object.keys(world.nativeModules(container)),
    answers,
  };
}

function listenTo(world: World) {
  const answers: Answers = {};
  const { fetch } = world;
  const { postNative } = world.host;

  /** Answers keep the order of their questions. */
  function keep(question: string, answer: Promise<unknown>) {
    answers[addressOf(question)] ??= [];
    const list = answers[addressOf(question)];
    const index = list.push(undefined) - 1;
    answer.then(
      (value) => {
        list[index] = value;
      },
      () => undefined,
    );
  }

  world.host.postNative = (request, container) => {
    const answer = postNative(request, container);
    keep(request, answer);
    return answer;
  };
  world.fetch = (url, init, container) => {
    const answer = fetch.call(world, url, init, container);
    keep(url, answer.then(written));
    return answer;
  };
  return answers;
}

const written = async (answer: Response): Promise<CloudAnswer> => ({
  status: answer.status,
  headers: [...answer.headers],
  text: await answer.clone().text(),
});
