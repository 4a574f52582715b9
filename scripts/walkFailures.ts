import { spawnSync } from 'node:child_process';
import type { Place } from '../standin/ways';

/** Thousands of walks, so they are made without a browser; resolves with whether all of them ended well. */
export function tryFailures(modules: string[], only?: Place) {
  const { status } = spawnSync(
    process.execPath,
    [
      'node_modules/jest/bin/jest.js',
      '--config=jest.failures.cjs',
      '--verbose=false',
      ...(only ? [`--testNamePattern=^${only.name.replace(/\W/g, '\\$&')}$`] : []),
      ...modules.map((module) => `standin/failures/${module}.walk`),
    ],
    // The preview's tools speak of development, where the test library behaves as on a phone.
    { stdio: 'inherit', env: { ...process.env, NODE_ENV: 'test' } },
  );
  return status === 0;
}
