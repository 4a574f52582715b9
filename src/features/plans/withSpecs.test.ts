/*
 * Each row lays a record over goods of level Plus, which stands wherever the record is null,
 * broken or missing.
 */
import { withSpecs } from './withSpecs';

test.each([
  ['{"level":"Basic","channelNum":5}', { level: 'Basic', channelNum: 5 }],
  ['{"level":null,"channelNum":5}', { level: 'Plus', channelNum: 5 }],
  [{ level: 'Basic' }, { level: 'Basic' }],
  ['{', { level: 'Plus' }],
  [undefined, { level: 'Plus' }],
])('goods with the record %j are %j', (specJson, expected) => {
  expect(withSpecs({ level: 'Plus', specJson })).toMatchObject(expected);
});
