import { useOwnTransactionFilters } from '../past-transactions';
import { useHalden } from '../queries';
import { useLoad } from '../queries/useLoad';
import { IntentType } from '../store/chartCodes';

/** Loads what the unit itself was sold and rented for. For observing components. */
export function useUnitTransactions() {
  const { getData, getRentalData } = useHalden();
  const sales = useOwnTransactionFilters(IntentType.Sale);
  const rentals = useOwnTransactionFilters(IntentType.Rent);
  return useLoad(async () => {
    // Otherwise the transactions of the whole country would come.
    if (!sales.propertyIdVando) throw new Error('There is no project.');
    await Promise.all([getData(sales), getRentalData(rentals)]);
  });
}
