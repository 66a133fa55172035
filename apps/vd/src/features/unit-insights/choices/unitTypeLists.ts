import type { UnitType } from '../past-transactions/unitTypes';
import { IntentType } from '../store/chartCodes';

/** Offered as long as it is not known which homes a project has. */
export const UnitTypeTicklist: readonly UnitType[] = [
  { item: 'All 1-Bed', sublist: [{ item: '1 Bed 1 Bath' }, { item: '1 Bed 2 Bath' }] },
  { item: 'All 2-Beds', sublist: [{ item: '2 Bed 1 Bath' }, { item: '2 Bed 2 Bath' }] },
  { item: 'All 3-Beds', sublist: [{ item: '3 Bed 2 Bath' }, { item: '3 Bed 3 Bath' }] },
];

export const SaleRentalRadioList: readonly string[] = [IntentType.Sale, IntentType.Rent];
