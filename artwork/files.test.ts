import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { drawPicture } from '../standin/cloud/pictures';
import { appFiles } from './appFiles';

const root = join(__dirname, '../src');

/** What a pattern finds in all code of a folder. */
function named(pattern: RegExp, folder = '') {
  const source = readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .map((file) => readFileSync(join(root, folder, file), 'utf8'))
    .join('\n');
  return [...new Set([...source.matchAll(pattern)].map(([, name]) => name))];
}

test('the picture host has every picture that has a name', () => {
  const files = named(/: '(.+\.png)'/g, 'pictures');
  const lists = named(/^export type \w+Picture =([^;]+)/gm, 'pictures').join('');
  const plain = [...lists.matchAll(/^ {2}\| '(.+)'$/gm)].map(([, name]) => `${name}.png`);
  const missing = [...files, ...plain].filter(
    (file) => !drawPicture(`/webfrontstatic/folder/${encodeURI(file)}`),
  );
  expect([files.length > 150, plain.length > 50, missing]).toEqual([true, true, []]);
});

test.each(Object.entries(appFiles))('%s holds the drawings as they are', (file, code) => {
  expect(readFileSync(join(root, '..', file), 'utf8')).toBe(code);
});
