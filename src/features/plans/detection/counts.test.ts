import { countsOf, weekOf } from './counts';

test('a week without a find has seven days, also where the clocks have just changed', () => {
  jest.useFakeTimers({ now: new Date(2026, 9, 25, 23, 30) });

  expect(weekOf([]).map(({ date }) => date.slice(-2))).toEqual(['25', '24', '23', '22', '21', '20', '19']);
});

test('the days of a week stand in their order, each with its own counts, and one without a date nowhere', () => {
  const days = ['2024-03-02', '2024-03-04', '2024-03-03', ''].map((date, index) => ({
    date,
    counts: countsOf([{ type: index === 1 ? 2001 : '2002', typeCount: index }]),
  }));

  expect(weekOf(days)).toEqual([
    { date: '2024-03-04', counts: { 2001: 1 } },
    { date: '2024-03-03', counts: { 2002: 2 } },
    { date: '2024-03-02', counts: { 2002: 0 } },
  ]);
});
