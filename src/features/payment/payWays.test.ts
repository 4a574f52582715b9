import { payTypesFor } from './payWays';

test.each([
  ['US', ['1', '2']],
  ['VN', ['2', '4']],
  ['vn', ['2', '4']],
  [undefined, ['1', '2']],
])('in %s people pay with %s', (country, expected) => {
  const offered = [
    { payAppId: 2, sort: 2 },
    { payAppId: '1', sort: 1 },
    { payAppId: 4, sort: 3 },
  ];
  expect(payTypesFor(country, offered).map(({ payAppId }) => payAppId)).toEqual(expected);
});
