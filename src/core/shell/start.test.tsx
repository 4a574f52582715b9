import { wait } from '../../../standin/testing';
import { runSteps, type StartStep } from './start';

async function outcome(steps: StartStep[]) {
  const first = Promise.race([
    runSteps(steps, {}).ready.then(
      () => 'drawn',
      () => 'failed',
    ),
    new Promise((resolve) => setTimeout(() => resolve('waiting'), 20)),
  ]);
  await wait(20);
  return first;
}

const answers = async () => undefined;
const refuses = () => Promise.reject(new Error('no'));
const isSilent = () => new Promise(() => undefined);

test.each<[string, string, StartStep[]]>([
  ['drawn', 'nothing to wait for', [{ run: isSilent }]],
  [
    'drawn',
    'a refusal that the screen can do without',
    [{ run: refuses }, { run: answers, firstScreen: 'needs' }],
  ],
  ['drawn', 'a refusal that the screen only waits for', [{ run: refuses, firstScreen: 'waits' }]],
  ['failed', 'a refusal of what the screen needs', [{ run: refuses, beside: true, firstScreen: 'needs' }]],
  [
    'waiting',
    'one of two answers',
    [
      { run: answers, firstScreen: 'waits' },
      { run: isSilent, firstScreen: 'needs' },
    ],
  ],
])('%s: %s', async (expected, _, steps) => {
  expect(await outcome(steps)).toBe(expected);
});

test('what a step began is undone, also when it comes late', async () => {
  const undo = jest.fn();
  let answer = () => {};
  const late = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const start = runSteps([{ run: () => undo }, { run: () => late.then(() => undo) }], {});
  await Promise.resolve();

  start.undo();
  answer();
  await wait(0);

  expect(undo).toHaveBeenCalledTimes(2);
});
