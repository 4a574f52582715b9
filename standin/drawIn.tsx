import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { defineModule } from '../src/core/shell/module';
import { record } from '../src/core/shell/record';
import { serviceConfig } from '../src/core/shell/serviceConfig';
import { createStandin, wait } from './testing';

/** The navigator takes one to place its first screen. */
const aFrame = 20;

/**
 * Draws a component for a test as if it were the first screen of a module, in all that the module puts around it.
 * `others` are screens that it can lead to, `launch` what a service-side module was opened with.
 */
export async function drawIn(
  module: string,
  Screen: ComponentType,
  others: Record<string, ComponentType> = {},
  launch: object = {},
) {
  const world = createStandin();
  world.load(module);
  const { Here } = defineModule({
    ...record(),
    entries: { Here: 'Here' },
    routes: Object.fromEntries(
      Object.entries({ Here: Screen, ...others }).map(([name, component]) => [name, { component }]),
    ),
    start: [],
  });

  serviceConfig.launch = launch;

  const Root = Here();
  const drawn = render(<Root />);
  await act(async () => {});
  await wait(aFrame);
  return Object.assign(drawn, { world });
}
