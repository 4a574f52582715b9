import { act, renderHook } from '@testing-library/react-native';
import { type PageSource, usePages } from './usePages';

const all = [...'abcdefgh'];

type Source = PageSource<string, number | string>;

const numbered: Source = async (next = 1) => {
  const end = 3 * Number(next);
  return { rows: all.slice(end - 3, end), next: end < all.length ? Number(next) + 1 : undefined };
};

const afterRow: Source = async (last = '') => {
  const rows = all.slice(all.indexOf(String(last)) + 1).slice(0, 3);
  return { rows, next: rows.length === 3 ? rows[2] : undefined };
};

async function open(source: Source) {
  const asked = jest.fn(source);
  const { result } = renderHook(() => usePages(asked));
  await act(() => result.current.reload());
  return {
    asked: () => asked.mock.calls.map(([next]) => next),
    failNext: () => asked.mockRejectedValueOnce(new Error('offline')),
    pages: () => result.current,
    /** A list may say more than once that its end is near. */
    reachEnd: () => act(async () => [1, 2].forEach(() => void result.current.more())),
  };
}

describe.each([
  ['page numbers', numbered, [undefined, 2, 3]],
  ["the last row's id", afterRow, [undefined, 'c', 'f']],
])('by %s', (_, source, questions) => {
  test('every page is asked for once, up to the last', async () => {
    const { pages, reachEnd, asked } = await open(source);
    for (const _ of all) await reachEnd();

    expect(asked()).toEqual(questions);
    expect(pages()).toMatchObject({ rows: all, state: 'loaded' });
  });

  test('a page that fails leaves the rows and is asked for again when the user wants it', async () => {
    const { pages, reachEnd, failNext } = await open(source);
    failNext();
    await reachEnd();
    await reachEnd();
    expect(pages()).toMatchObject({ rows: all.slice(0, 3), state: 'failed' });

    await act(() => pages().retry());
    expect(pages()).toMatchObject({ rows: all.slice(0, 6), state: 'loaded' });
  });
});

test('a page that comes after the list began anew is not added', async () => {
  const { pages } = await open(numbered);
  await act(async () => {
    pages().more();
    await pages().reload();
  });

  expect(pages().rows).toEqual(all.slice(0, 3));
});

test('a list whose end is reached while it is read again goes on, also where it is read once more', async () => {
  const { pages } = await open(numbered);
  await act(async () => {
    pages().reload();
    pages().more();
    pages().reload();
  });

  expect(pages().rows).toEqual(all.slice(0, 6));
});

test('a list that is read again is as long as it was', async () => {
  const { pages, asked } = await open(numbered);
  await act(async () => pages().more());
  await act(async () => pages().reload());

  expect(asked()).toEqual([undefined, 2, undefined, 2]);
  expect(pages().rows).toEqual(all.slice(0, 6));
});

test('a list that reaches its end before its new rows are drawn gets no page twice', async () => {
  const { pages, asked } = await open(numbered);
  const { more } = pages();
  await act(async () => more());
  await act(async () => more());

  expect(asked()).toEqual([undefined, 2, 3]);
});
