/*
 * Checks that an answer about sales which arrives after a later request for rentals was answered
 * does not replace the rentals in the store.
 */
import { renderHook } from '@testing-library/react-native';
import { StoreProvider } from '@vd/domain/StoreProvider';
import type { PropsWithChildren } from 'react';
import { useHaldenTransactionAggregation } from '../queries/useHaldenTransactionAggregation';
import { pickProject, sandbox } from '../testing/openInsights';

test('what homes were sold for is not shown as their rent when it comes late', async () => {
  const { app, data, id } = await pickProject('Parkway Crest');
  const wrapper = ({ children }: PropsWithChildren) => (
    <StoreProvider value={app}>{children}</StoreProvider>
  );
  const { getTransactionAggregationData: ask } = renderHook(useHaldenTransactionAggregation, {
    wrapper,
  }).result.current;
  const pricesOf = (type: 'SALES' | 'RENTALS') =>
    ask({ propertyIdVando: id }, 'LAST_5_YEAR', type, 'HistoricalCard');

  // The hold takes the sales request, which is sent first; the rental one is answered meanwhile.
  sandbox.faults.order({ request: 'TransactionAggregationSG', hold: true });
  const late = pricesOf('SALES');
  const rents = await pricesOf('RENTALS');
  sandbox.faults.release();
  // Without this wait the check would run before the late answer could do any harm.
  await late;
  expect(data.pastTransactions).toEqual(rents);
});
