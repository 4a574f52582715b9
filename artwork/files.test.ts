import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { glyphs, templateNames } from '../src/core/ui/glyphs';
import { drawPicture } from '../standin/cloud/pictures';
import { appFiles } from './appFiles';

const root = join(__dirname, '../src');
const source = readdirSync(root, { recursive: true, encoding: 'utf8' })
  .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
  .map((file) => readFileSync(join(root, file), 'utf8'))
  .join('\n');
const named = (pattern: RegExp) => [...new Set([...source.matchAll(pattern)].map(([, name]) => name))];

test('the picture host has every picture that a module asks for', () => {
  const names = named(/['"]([^'"\n]+\.png)['"]/g);
  expect(names.length).toBeGreaterThan(100);
  expect(names.filter((name) => !drawPicture(`/webfrontstatic/folder/${encodeURI(name)}`))).toEqual([]);
});

test('every glyph that is asked for is drawn', () => {
  const names = [
    ...named(/<Icon[^>]*? name="([^"]+)"/g),
    ...named(/\bglyph(?:=|: )['"]([^'"]+)['"]/g),
    ...Object.values(templateNames),
  ];
  expect(names.filter((name) => !(name in glyphs || name in templateNames))).toEqual([]);
});

test.each(Object.entries(appFiles))('%s holds the drawings as they are', (file, code) => {
  expect(readFileSync(join(root, '..', file), 'utf8')).toBe(code);
});
