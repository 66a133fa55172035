/*
 * Turns the transaction metadata of a project into what the filter can offer: whether an intent
 * has homes at all, which types to list, and which to start from. The list depends on the
 * availability check, and the default is picked from the finished list, so its order matters.
 */
import { UnitTypeTicklist } from '../../choices/unitTypeLists';
import type { UnitType } from '../../past-transactions/unitTypes';
import {
  getFirstGroupWithSublist,
  transformHaldenToUnitTypeTicklist,
} from '../../past-transactions/unitTypes';
import { IntentType } from '../../store/chartCodes';
import type { TransactionMetadata } from '../../store/records';

export const allStudios = 'All Studios';
const unnamed = 'N.A.';

const rentalRoomsOf = ({ rentalMetadataSG }: TransactionMetadata = {}) =>
  rentalMetadataSG?.metadata?.bedrooms ?? [];

/** Whether it is known which homes were sold, and which were rented out. */
export function availabilityOf(metadata: TransactionMetadata = {}) {
  const { bedBreakdown = [], bedrooms = [] } = metadata.salesMetadataSG?.metadata ?? {};
  return {
    [IntentType.Sale]: bedBreakdown.length > 0 || bedrooms.length > 0,
    [IntentType.Rent]: rentalRoomsOf(metadata).length > 0,
  };
}

/** The unit types of which there were transactions. */
export function unitTypesOf(metadata: TransactionMetadata | undefined, intent?: IntentType) {
  // Metadata that is not there yet gives the general list, while metadata without homes of this
  // intent gives an empty one.
  if (!metadata || !intent) return UnitTypeTicklist;
  if (!availabilityOf(metadata)[intent]) return [];
  if (intent === IntentType.Rent) {
    return rentalRoomsOf(metadata)
      .filter((rooms) => rooms !== unnamed)
      .map((item): UnitType => ({ item }));
  }
  const hasStudios = metadata.salesMetadataSG?.metadata?.bedrooms?.includes('0');
  const types = transformHaldenToUnitTypeTicklist(metadata);
  // Studios go first, which makes them the default: bedrooms of ['0', '1', '2'] start with All
  // Studios.
  return hasStudios ? [{ item: allStudios }, ...types] : types;
}

/** What is chosen before the agent has chosen. */
export function defaultTypeOf(types: readonly UnitType[], intent: IntentType) {
  const [first] = types;
  if (!first || first.item === allStudios || intent === IntentType.Rent) return first?.item;
  return getFirstGroupWithSublist(types)?.sublist?.[0]?.item ?? first.item;
}
