import { getBedBathValues } from '../../graph/getBedBathValues';
import { handleHierarchicalSelection } from '../../past-transactions/unitTypes';
import { IntentType } from '../../store/chartCodes';
import type { UnitInsightsData } from '../../store/UnitInsightsData';
import { allStudios, availabilityOf, defaultTypeOf, unitTypesOf } from './unitTypesOf';

export const otherIntent = {
  [IntentType.Sale]: IntentType.Rent,
  [IntentType.Rent]: IntentType.Sale,
};

/** Sees to it that homes are chosen of which there were transactions, and says which rooms they have. */
export function settleUnitTypes(store: UnitInsightsData) {
  const { haldenProjectMetaData: metadata, intentType } = store;
  const isAvailable = availabilityOf(metadata);
  const other = otherIntent[intentType];
  const intent = !isAvailable[intentType] && isAvailable[other] ? other : intentType;
  if (intent !== intentType) store.setIntentType(intent);

  const types = unitTypesOf(metadata, intent);
  const offered = types.flatMap(({ item, sublist = [] }) => [
    item,
    ...sublist.map((one) => one.item),
  ]);
  if (!store.selectedBedBathValues.some((item) => offered.includes(item))) {
    // Sales and rentals name the same rooms differently, and other pages switch between them too.
    const { bed } = getBedBathValues(store.selectedBedBathValues);
    const substitute =
      offered.find((item) => bed && getBedBathValues([item]).bed === bed) ??
      defaultTypeOf(types, intent);
    if (substitute) {
      store.setSelectedBedBathValues(handleHierarchicalSelection(substitute, [], types));
    }
  }

  const selection = store.selectedBedBathValues;
  const { bed, bath, processedItem } = getBedBathValues(selection);
  // Studios are recorded as homes with no bedroom, which their name does not tell.
  store.setProjectInsightsBedBath(selection[0] === allStudios ? '0' : bed, bath, processedItem);
}
