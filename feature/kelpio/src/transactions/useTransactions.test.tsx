/*
 * Runs useTransactions against a store whose service answers only when the test says so. Every
 * request leaves its resolver in a list, so a test can answer late, with an error, or out of turn,
 * and look at the hook in between. The store, services and resolvers are made anew before each
 * test, and open brings the hook to its first page.
 */
import { FakeServices } from '@core/services/testing/FakeServices';
import { setUpContainer } from '@core/usecase';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { PropsWithChildren } from 'react';
import { applyTransactionSortActionAtom } from '../state';
import { useTransactions } from './useTransactions';

interface Request {
  variables: { after?: string; sort: object };
}

let services: FakeServices;
let store: ReturnType<typeof createStore>;
/** Answers that a test gives itself, in the order of the requests. */
let answers: ((reply: unknown) => void)[];

/**
 * A page with one sale. It has a next page exactly when a cursor is given.
 */
const page = (id: string, endCursor?: string) => ({
  data: {
    salesTransactionsMY: {
      edges: [{ node: { id } }],
      pageInfo: { hasNextPage: !!endCursor, endCursor, totalCount: 2 },
    },
  },
});
const asked = () => services.requests.map(({ json }) => (json as Request).variables);

/**
 * Renders the hook, waits for the first request and answers it with sale a and a cursor, so that
 * fetchMore has somewhere to go.
 */
async function open() {
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>{children}</Provider>
  );
  const { result } = renderHook(useTransactions, { wrapper });
  await waitFor(() => expect(answers).toHaveLength(1));
  await act(async () => answers[0]?.(page('a', 'after-a')));
  return result;
}
/**
 * The async act lets the promise settle and the hook render before the test reads on.
 */
const answer = (index: number, reply: unknown) => act(async () => answers[index]?.(reply));

beforeEach(() => {
  services = new FakeServices();
  answers = [];
  // The promise stays open until the test calls its resolver.
  services.answers['/v2/graphql'] = () => new Promise((resolve) => answers.push(resolve));
  store = createStore();
  setUpContainer(store, services.container());
});

test('a further page is added to what has come, also at the second attempt', async () => {
  const result = await open();

  act(() => result.current.fetchMore());
  // What has come stays on the screen while the next page is on its way.
  expect(result.current.data).toEqual([{ id: 'a' }]);
  await answer(1, { data: {}, errors: [{ message: 'Busy' }] });
  expect(result.current).toMatchObject({ data: [{ id: 'a' }], error: new Error('Busy') });

  act(() => result.current.fetchMore());
  await answer(2, page('b'));

  expect(result.current).toMatchObject({ data: [{ id: 'a' }, { id: 'b' }], error: undefined });
  // The second attempt asks after the same cursor, so the failed page is neither skipped nor
  // doubled.
  expect(asked().map(({ after }) => after)).toEqual([undefined, 'after-a', 'after-a']);
  // Page b came without a cursor, so this asks for nothing and the count of requests stays at 3.
  act(() => result.current.fetchMore());
  expect(answers).toHaveLength(3);
});

test('a new order begins anew, whatever was still on its way', async () => {
  const result = await open();
  act(() => result.current.fetchMore());

  act(() => store.set(applyTransactionSortActionAtom, 'medianPrice-asc'));
  // The sort cleared the cursor, so the old rows are gone before the new answer is there.
  expect(result.current.data).toEqual([]);
  // The page of the old order arrives after the change and must not get into the list.
  await answer(1, page('late'));
  await answer(2, page('cheapest'));

  expect(result.current.data).toEqual([{ id: 'cheapest' }]);
  expect(asked()).toHaveLength(3);
  expect(asked()[2]).toMatchObject({ sort: { transactedPrice: 'asc' } });
  // The new order starts from the top, not from the cursor of the old one.
  expect(asked()[2]).not.toHaveProperty('after', 'after-a');
});
