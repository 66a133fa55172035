import { crashReporter } from '@platform/crash-reports';
import { renderHook } from '@testing-library/react-native';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { StoreProvider } from '@vd/domain/StoreProvider';
import type { PropsWithChildren } from 'react';
import { pickProject, sandbox } from '../testing/openInsights';
import { useHalden } from './useHalden';

async function haldenOf() {
  const { app, data, id } = await pickProject('Parkway Crest');
  const wrapper = ({ children }: PropsWithChildren) => (
    <StoreProvider value={app}>{children}</StoreProvider>
  );
  /** As another page does. */
  const open = () => renderHook(useHalden, { wrapper }).result.current;
  return { halden: open(), open, data, filters: { propertyIdVando: id } };
}

test('similar transactions grow page by page, apart from those of the unit', async () => {
  const { halden, data, filters } = await haldenOf();
  const first = await halden.getData(filters, true, { first: 3 });
  const after = first.salesTransactionsSG?.pageInfo?.endCursor;
  const second = await halden.getData(filters, true, { first: 2, after });

  expect(second.salesTransactionsSG?.edges).toHaveLength(2);
  expect(data.similarSalesTransaction?.salesTransactionsSG).toMatchObject({
    edges: { length: 5 },
    pageInfo: second.salesTransactionsSG?.pageInfo,
  });
  expect(data.haldenData).toBeUndefined();

  await halden.getData(filters, true, { first: 4 });
  expect(data.similarSalesTransaction?.salesTransactionsSG?.edges).toHaveLength(4);
});

test('a page that was asked for under other filters is dropped', async () => {
  const { halden, data, filters } = await haldenOf();
  const first = await halden.getData(filters, true, { first: 3 });
  const after = first.salesTransactionsSG?.pageInfo?.endCursor;
  sandbox.faults.order({ request: 'SalesTransactionsSG', hold: true });
  const late = halden.getData(filters, true, { first: 2, after });
  await halden.getData({ ...filters, bedrooms: '2' }, true, { first: 4 });
  sandbox.faults.release();
  await late;
  expect(data.similarSalesTransaction?.salesTransactionsSG?.edges).toHaveLength(4);
});

test('a late answer is not taken for one of the property that is open by then', async () => {
  const { halden, open, data, filters } = await haldenOf();
  sandbox.faults.order({ request: 'SalesTransactionsSG', hold: true });
  const late = halden.getData(filters);
  const { salesTransactionsSG } = await open().getData({ ...filters, bedrooms: '2' });
  sandbox.faults.release();
  await late;
  expect(data.haldenData?.salesTransactionsSG).toEqual(salesTransactionsSG);

  const last = halden.getRentalData(filters);
  data.openProject();
  await last;
  expect(data.haldenRentalData).toBeUndefined();
});

test.each([
  [503, undefined, true],
  [501, undefined, false],
  [200, { data: null, errors: [{ message: 'No such filter' }] }, false],
])(
  'a reply with status %s and %j fails; the agent is asked to try again: %s',
  async (status, body, isAsked) => {
    const navigate = jest.spyOn(NavigationService, 'navigate').mockClear();
    const report = jest.spyOn(crashReporter, 'captureException').mockClear();
    const { halden, data, filters } = await haldenOf();
    sandbox.faults.order({ request: 'SalesTransactionsSG', status, body });

    await expect(halden.getData(filters)).rejects.toThrow();
    expect(data.haldenError).toContain(body ? 'No such filter' : String(status));
    expect(data.isLoadingHalden).toBe(false);
    expect(report).toHaveBeenCalledTimes(1);
    expect(navigate).toHaveBeenCalledTimes(isAsked ? 1 : 0);
    if (!isAsked) return;

    const [, params] = navigate.mock.calls[0] ?? [];
    await Reflect.get(params ?? {}, 'onTryAgain')();
    expect(data.haldenData?.salesTransactionsSG?.edges).toHaveLength(20);
    expect(data.haldenError).toBeUndefined();
  },
);
