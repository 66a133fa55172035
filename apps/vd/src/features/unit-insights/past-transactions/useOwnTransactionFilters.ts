import { IntentType } from '../store/chartCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { useTransactionFilters } from './useTransactionFilters';

/**
 * Finds the transactions of the unit, or of the project, that is on show. Flats of one kind stand in
 * every block, so that the sales of a unit are those of its own. For observing components.
 */
export function useOwnTransactionFilters(intentType: IntentType) {
  const { unitDetails } = useUnitInsightsData();
  const customFilters =
    intentType === IntentType.Sale ? { buildingNumber: unitDetails?.block } : undefined;
  return useTransactionFilters({ customFilters, intentType });
}
