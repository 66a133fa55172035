import { renderHook } from '@testing-library/react-native';
import { StoreProvider } from '@vd/state';
import type { PropsWithChildren } from 'react';
import { pickProject, sandbox } from '../testing/openInsights';
import { useHalden } from './useHalden';

async function start() {
  const { app, data, id } = await pickProject('Parkway Crest');
  const wrapper = ({ children }: PropsWithChildren) => (
    <StoreProvider value={app}>{children}</StoreProvider>
  );
  const use = () => renderHook(useHalden, { wrapper }).result.current;
  return { data, filters: { propertyIdVando: id }, use };
}

test('an answer that comes late is not taken for one of the property that is open by then', async () => {
  const { data, filters, use } = await start();
  sandbox.faults.order({ request: ' SalesTransactionsSG', delay: 200 });
  const late = use().getData(filters);
  data.openProject({ name: 'Another', addresses: [] });
  // Each page has its own way to the service.
  const { salesTransactionsSG } = await use().getData({ ...filters, bedrooms: '2' });
  await late;
  expect(data.haldenData?.salesTransactionsSG).toEqual(salesTransactionsSG);

  const last = use().getRentalData(filters);
  data.openProject();
  await last;
  expect(data.haldenRentalData).toBeUndefined();
});

test('the next page of similar transactions follows the first', async () => {
  const { data, filters, use } = await start();
  const { getData } = use();
  const { salesTransactionsSG: first } = await getData(filters, true, { first: 5 });
  await getData(filters, true, { first: 5, after: first?.pageInfo?.endCursor });
  const ids = data.similarSalesTransaction?.salesTransactionsSG?.edges?.map(({ node }) => node.id);
  expect(new Set(ids).size).toBe(10);
});

test('an error of the service is not taken for a lack of transactions', async () => {
  const { data, filters, use } = await start();
  sandbox.faults.order({
    request: ' SalesTransactionsSG',
    status: 200,
    body: { errors: [{ message: 'Too many filters' }] },
  });
  await expect(use().getData(filters)).rejects.toThrow('Too many filters');
  expect(data).toMatchObject({ haldenData: undefined, isLoadingHalden: false });
  expect(data.haldenError).toContain('Too many filters');
});
