/*
 * Drives `usePages` with made-up loaders and checks which pages it asks for, what it keeps and
 * when it stops. `open` returns the live result of the hook once the first page is there, and
 * later loads run inside `act` so that the state has settled before it is checked.
 */
import { failure, success } from '@core/result';
import { act, renderHook } from '@testing-library/react-native';
import { type LoadPage, usePages } from './usePages';

const idOf = (item: number) => item;
const open = async (loadPage: LoadPage<number>) => {
  const { result } = renderHook(() => usePages(loadPage, idOf));
  // Lets the load that the mount effect began resolve.
  await act(async () => {});
  return result;
};

test('a list grows by the page that is missing, also after a failure', async () => {
  const loadPage = jest.fn(async (page: number) => success({ items: [page], total: 3 }));
  const list = await open(loadPage);
  expect(list.current).toMatchObject({ items: [1], status: 'loaded' });

  loadPage.mockResolvedValueOnce(failure(new Error('lost')) as never);
  await act(async () => list.current.loadMore());
  expect(list.current).toMatchObject({ items: [1], status: 'failed' });

  await act(async () => list.current.retry());
  await act(async () => list.current.loadMore());
  await act(async () => list.current.loadMore());

  expect(list.current).toMatchObject({ items: [1, 2, 3], status: 'loaded' });
  // Page and offset of each call. Page 2 is asked for twice with offset 1, as a failure leaves
  // both counts alone.
  expect(loadPage.mock.calls).toEqual([
    [1, 0],
    [2, 1],
    [2, 1],
    [3, 2],
  ]);
});

test('a list without a total ends at the first page that brings nothing new', async () => {
  // Page 2 adds only 3, page 3 adds nothing and ends the list, so 4 is never fetched.
  const pages = [[1, 2], [2, 3], [2, 3], [4]];
  const loadPage = jest.fn(async (page: number) => success({ items: pages[page - 1] ?? [] }));
  const list = await open(loadPage);

  for (let i = 0; i < 4; i += 1) await act(async () => list.current.loadMore());

  expect(list.current).toMatchObject({ items: [1, 2, 3], total: 3, status: 'loaded' });
  expect(loadPage).toHaveBeenCalledTimes(3);
});

test('two wishes for more in one moment add the page once', async () => {
  const list = await open(async (page) => success({ items: [page], total: 9 }));

  // Both calls close over the same rendered list and ask for page 2; only the newer answer is
  // kept.
  await act(async () => {
    list.current.loadMore();
    list.current.loadMore();
  });

  expect(list.current).toMatchObject({ items: [1, 2], status: 'loaded' });
});
