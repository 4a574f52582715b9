import { redo } from './redo';

test.each([
  ['nobody else did anything', 'abcd', 'dba', 'abcd', 'dba'],
  ['another phone added something', 'abc', 'ca', 'abcd', 'cad'],
  ['another phone removed what the user only moved', 'abc', 'cab', 'ab', 'ab'],
  ['another phone removed what stood before something moved', 'abcd', 'abdc', 'acd', 'adc'],
  ['both removed the same', 'abc', 'ac', 'ac', 'ac'],
  ['both removed something', 'abcd', 'acd', 'abc', 'ac'],
  ['both moved something', 'abcd', 'cabd', 'dabc', 'cdab'],
  ['both added the same', 'ab', 'abc', 'abc', 'abc'],
  ['both added something', 'ab', 'abc', 'abd', 'abcd'],
  ['only another phone sorted', 'abcd', 'abc', 'dcba', 'cba'],
  ['the list was emptied by the user', 'ab', '', 'abc', 'c'],
])('where %s, both changes survive', (_, found, left, now, result) => {
  const keyOf = (letter: string) => letter;
  expect(redo({ found: [...found], left: [...left] }, [...now], keyOf).join('')).toBe(result);
});
