/*
 * Walks usePages through three pages of one item each, with the second failing once.
 */
import { failure, success } from '@core/result';
import { act, renderHook } from '@testing-library/react-native';
import { usePages } from './usePages';

test('a list grows by the page that is missing, also after a failure', async () => {
  // Made outside the hook's callback, since a new loadPage on each render would start the list
  // over.
  const loadPage = jest.fn(async (page: number) => success({ items: [page], total: 3 }));
  const { result } = renderHook(() => usePages(loadPage));
  await act(async () => {});
  expect(result.current).toMatchObject({ items: [1], status: 'loaded' });

  loadPage.mockResolvedValueOnce(failure(new Error('lost')) as never);
  await act(async () => result.current.loadMore());
  expect(result.current).toMatchObject({ items: [1], status: 'failed' });

  // The failure left page at 1, so retry asks for 1 + 1 = 2 again. After page 3 the list holds 3
  // of 3.
  await act(async () => result.current.retry());
  await act(async () => result.current.loadMore());
  await act(async () => result.current.loadMore());

  expect(result.current).toMatchObject({ items: [1, 2, 3], status: 'loaded' });
  expect(loadPage.mock.calls).toEqual([[1], [2], [2], [3]]);
});
