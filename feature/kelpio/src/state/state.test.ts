/*
 * Drives the state atoms through a real jotai store, with a fake service layer in place of the
 * network. Each test calls start for its own store, sets action or filter atoms as a screen would,
 * and then reads either other atoms or the last request that was sent. The tests that wait for a
 * query subscribe to its atom first and unsubscribe at the end. Sorting, opening a place and
 * opening a project are checked for what they reset as well as for what they leave alone.
 */
import { FakeServices } from '@core/services/testing/FakeServices';
import { setUpContainer } from '@core/usecase';
import { waitFor } from '@testing-library/react-native';
import { createStore } from 'jotai';
import {
  LANDED_TRANSACTION_FILTER_DEFAULTS,
  TRANSACTION_FILTER_DEFAULTS,
} from '../filters/records';
import { generateReportActionAtom } from '../reports/reportAtoms';
import {
  applyProjectSortActionAtom,
  applyTransactionSortActionAtom,
  landedTransactionFiltersAtom,
  openProjectActionAtom,
  priceQuartersAtom,
  projectPageAtom,
  searchPlaceActionAtom,
  selectedProjectSortIdAtom,
  selectedTransactionSortIdAtom,
  transactionCursorAtom,
  transactionFiltersAtom,
  transactionsResultAtom,
} from '.';

/**
 * Only what the fake answers look at: the query text tells the operations apart, the variables
 * tell which level or interval is asked for.
 */
interface Request {
  query: string;
  variables: { filters: Record<string, object>; timeInterval?: string };
}

/**
 * A new store and new services at each call, so that nothing set in one test is seen in the next.
 * The container has to be in the store before an atom asks for a service.
 */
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
  // Reads both places afresh at each call, the project page first and the transaction cursor
  // second.
  const places = () => [store.get(projectPageAtom), store.get(transactionCursorAtom)];

  store.set(applyTransactionSortActionAtom, 'medianPrice-asc');
  expect(places()).toEqual([5, undefined]);
  // The sort above took the cursor away. It is put back so that the next check can tell a cursor
  // that was kept from one that was cleared.
  store.set(transactionCursorAtom, 'after');
  store.set(applyProjectSortActionAtom, 'medianPrice-asc');
  expect(places()).toEqual([1, 'after']);
});

test('the newest sales come first again when another place opens, or the chosen order is left', () => {
  const { store } = start();
  const orders = () => [
    store.get(selectedProjectSortIdAtom),
    store.get(selectedTransactionSortIdAtom),
  ];
  // Called before each step, because opening a project already clears the transaction order.
  const sortBoth = () => {
    store.set(applyProjectSortActionAtom, 'pricePsf-asc');
    store.set(applyTransactionSortActionAtom, 'pricePsf-asc');
  };
  const dates = { contractDateFrom: '2026-01-01', contractDateTo: '2026-12-31' };

  sortBoth();
  // Opening a project applies the transaction sort without an id, which clears it, and does not
  // touch the project sort: the agent can go back to the list as it was.
  store.set(openProjectActionAtom, { projectName: 'SETIA ALAM' }, dates);
  expect(orders()).toEqual(['pricePsf-asc', undefined]);
  sortBoth();
  // A new place clears both orders, since the list of projects is another one too.
  store.set(searchPlaceActionAtom, { state: 'SELANGOR' });
  expect(orders()).toEqual([undefined, undefined]);
});

test('the median of a place is that of its sales, and not made of the medians of its months', async () => {
  const { services, store } = start();
  const bucket = (name: string, median: number) => ({
    name,
    pricePercentileAggregation: { percentile50th: median },
  });
  // Answers by level: only a request with a city and without a project name gets buckets, so the
  // project itself has no prices and the result has to come from the city.
  services.answers['/v1/unified-search/graphql'] = ({ json }) => {
    const { filters, timeInterval } = (json as Request).variables;
    const months = [bucket('2026-10-01', 300), bucket('2026-11-01', 900)];
    const isCity = filters.city && !filters.projectName;
    // The months have medians of 300 and 900, whose mean is 600. The quarter has 310, a number
    // that can't be worked out from the months, so finding it proves that quarters were asked for.
    const buckets = timeInterval === 'QUARTER' ? [bucket('2026-10-01', 310)] : months;
    return { data: { salesMedianPriceMY: { timeIntervalAggregation: isCity ? buckets : [] } } };
  };
  store.set(searchPlaceActionAtom, { state: 'SELANGOR', city: 'KLANG', projectName: 'NEW PARK' });
  // The subscription keeps the atom mounted while the test waits for the answers.
  const leave = store.sub(priceQuartersAtom, () => {});
  await waitFor(() =>
    expect(store.get(priceQuartersAtom)).toMatchObject({
      data: { level: 'city', quarters: [bucket('2026-10-01', 310)] },
    }),
  );
  leave();
});

test('a report is of the sales on the screen', async () => {
  const { services, store } = start();
  store.set(
    openProjectActionAtom,
    { projectName: 'SETIA ALAM', landedType: 'LANDED', tenure: 'freehold' },
    { contractDateFrom: '2026-01-01', contractDateTo: '2026-12-31' },
  );
  // Set after the project is opened, because opening resets the landed filters and would wipe out
  // the rooms and floors.
  store.set(landedTransactionFiltersAtom, {
    ...LANDED_TRANSACTION_FILTER_DEFAULTS,
    rooms: '4',
    floors: '2',
  });
  await store.set(generateReportActionAtom);
  // The project was found as freehold, yet the report asks for any tenure: for a landed project
  // the landed filters count, and here they leave tenure open.
  expect(services.requests.at(-1)?.json).toMatchObject({
    projectName: 'SETIA ALAM',
    rooms: '4',
    floors: '2',
    tenure: 'any_tenure',
  });
});

test('"five or more" rooms are asked for once it is known which there are, also at a second try', async () => {
  const { services, store } = start();
  // Read by the answer below at each request, so that flipping it later brings the service back.
  let isDown = true;
  services.answers['/v2/graphql'] = ({ json }) => {
    if (!(json as Request).query.includes('salesMetadataMY')) {
      return { data: { salesTransactionsMY: { edges: [] } } };
    }
    // Only the question of which room counts exist fails; the transactions themselves would have
    // been answered.
    if (isDown) return { errors: [{ message: 'Busy' }] };
    return { data: { salesMetadataMY: { metadata: { bedrooms: ['2', '5', '7'] } } } };
  };
  store.set(transactionFiltersAtom, { ...TRANSACTION_FILTER_DEFAULTS, rooms: '5+' });
  const leave = store.sub(transactionsResultAtom, () => {});
  const status = () => store.get(transactionsResultAtom).status;
  await waitFor(() => expect(status()).toBe('failure'));

  isDown = false;
  // Setting the result atom without a value asks again.
  store.set(transactionsResultAtom);

  await waitFor(() => expect(status()).toBe('success'));
  // Of the known counts 2, 5 and 7, "5+" keeps 5 and 7, which go out as a list.
  expect(services.requests.at(-1)?.json).toMatchObject({
    variables: { filters: { bedrooms: { in: ['5', '7'] } } },
  });
  leave();
});
