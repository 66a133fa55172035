import { Newest } from '@core/lifecycle';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTransactionFilters } from '../past-transactions';
import { useHalden } from '../queries';
import { useRecovery } from '../queries/recovery';
import { IntentType } from '../store/chartCodes';

type Status = 'loading' | 'shown' | 'failed';

/** Loads what the unit itself was sold and rented for. For observing components. */
export function useUnitTransactions() {
  const { getData, getRentalData } = useHalden();
  const sales = useTransactionFilters();
  const rentals = useTransactionFilters({ intentType: IntentType.Rent });
  const [status, setStatus] = useState<Status>('loading');
  const [fetches] = useState(() => new Newest());

  const load = async () => {
    // Without a project the transactions of the whole country would come.
    if (!sales.propertyIdVando) return setStatus('failed');
    const isNewest = fetches.begin();
    setStatus('loading');
    const outcome = await Promise.all([getData(sales), getRentalData(rentals)]).then(
      () => 'shown' as const,
      () => 'failed' as const,
    );
    if (isNewest()) setStatus(outcome);
  };
  const loadFirst = useEffectEvent(() => {
    load();
  });
  useEffect(() => loadFirst(), []);
  useRecovery(status === 'failed', load);
  return { status, retry: load };
}
