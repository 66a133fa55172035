import { FakeServices } from '@core/services/testing/FakeServices';
import { setUpContainer } from '@core/usecase';
import { waitFor } from '@testing-library/react-native';
import { createStore } from 'jotai';
import { TRANSACTION_FILTER_DEFAULTS } from '../filters';
import {
  applyProjectSortActionAtom,
  applyTransactionSortActionAtom,
  projectPageAtom,
  transactionCursorAtom,
  transactionFiltersAtom,
  transactionsResultAtom,
} from '.';

interface Request {
  query: string;
}

function start() {
  const services = new FakeServices();
  const store = createStore();
  setUpContainer(store, services.container());
  return { services, store };
}

test('a list that is sorted anew begins anew, the other stays where it was', () => {
  const { store } = start();
  store.set(projectPageAtom, 5);
  store.set(transactionCursorAtom, 'after');
  const places = () => [store.get(projectPageAtom), store.get(transactionCursorAtom)];

  store.set(applyTransactionSortActionAtom, 'medianPrice-asc');
  expect(places()).toEqual([5, undefined]);
  store.set(transactionCursorAtom, 'after');
  store.set(applyProjectSortActionAtom, 'medianPrice-asc');
  expect(places()).toEqual([1, 'after']);
});

test('"five or more" rooms are asked for once it is known which there are, also at a second try', async () => {
  const { services, store } = start();
  let isDown = true;
  services.answers['/v2/graphql'] = ({ json }) => {
    if (!(json as Request).query.includes('salesMetadataMY')) {
      return { data: { salesTransactionsMY: { edges: [] } } };
    }
    if (isDown) return { errors: [{ message: 'Busy' }] };
    return { data: { salesMetadataMY: { metadata: { bedrooms: ['2', '5', '7'] } } } };
  };
  store.set(transactionFiltersAtom, { ...TRANSACTION_FILTER_DEFAULTS, rooms: '5+' });
  const leave = store.sub(transactionsResultAtom, () => {});
  const status = () => store.get(transactionsResultAtom).status;
  await waitFor(() => expect(status()).toBe('failure'));

  isDown = false;
  store.set(transactionsResultAtom);

  await waitFor(() => expect(status()).toBe('success'));
  expect(services.requests.at(-1)?.json).toMatchObject({
    variables: { filters: { bedrooms: { in: ['5', '7'] } } },
  });
  leave();
});
