import { useEffect, useMemo } from 'react';
import { getBedBathValues } from '../../graph';
import { handleHierarchicalSelection, isValidHierarchicalSelection } from '../../past-transactions';
import { IntentType } from '../../store/chartCodes';
import { useUnitInsightsData } from '../../store/UnitInsightsData';
import { allStudios, availabilityOf, defaultTypeOf, unitTypesOf } from './unitTypesOf';

/** The homes of a project that its pages are about. For observing components. */
export function useUnitTypeFilter() {
  const store = useUnitInsightsData();
  const { haldenProjectMetaData: metadata, intentType, selectedBedBathValues: selection } = store;
  const isAvailable = availabilityOf(metadata);
  const types = useMemo(() => unitTypesOf(metadata, intentType), [metadata, intentType]);
  const otherIntent = intentType === IntentType.Sale ? IntentType.Rent : IntentType.Sale;
  const mustSwitch = !isAvailable[intentType] && isAvailable[otherIntent];
  const offered = types.flatMap(({ item, sublist = [] }) => [
    item,
    ...sublist.map((one) => one.item),
  ]);
  const isOffered = selection.some((item) => offered.includes(item));
  // Sales and rentals name the same rooms differently, and other pages switch between them too.
  const sameRooms = selection.length > 0 && getBedBathValues(selection).bed;
  const substitute =
    offered.find((item) => sameRooms && getBedBathValues([item]).bed === sameRooms) ??
    defaultTypeOf(types, intentType);

  useEffect(() => {
    if (mustSwitch) store.setIntentType(otherIntent);
    else if (!isOffered && substitute) {
      store.setSelectedBedBathValues(handleHierarchicalSelection(substitute, [], types));
    }
  }, [store, mustSwitch, otherIntent, isOffered, substitute, types]);

  useEffect(() => {
    const { bed, bath, processedItem } = getBedBathValues(selection);
    // Studios are recorded as homes with no bedroom, which their name does not tell.
    store.setProjectInsightsBedBath(selection[0] === allStudios ? '0' : bed, bath, processedItem);
  }, [store, selection]);

  return {
    intentType,
    selection,
    types,
    areTypesDisabled: !isAvailable[intentType],
    isIntentDisabled: !isAvailable[otherIntent],

    selectIntent(intent: IntentType) {
      const chosen = defaultTypeOf(unitTypesOf(metadata, intent), intent);
      store.setIntentType(intent);
      if (isAvailable[intent]) store.setSelectedBedBathValues(chosen ? [chosen] : []);
      if (intent === IntentType.Rent) store.setSimilarProjects([]);
    },

    selectTypes(chosen: readonly string[]) {
      const [item] = chosen;
      const isWhole =
        intentType === IntentType.Rent || isValidHierarchicalSelection(chosen, types) || !item;
      store.setSelectedBedBathValues(
        isWhole ? [...chosen] : handleHierarchicalSelection(item, selection, types),
      );
    },
  };
}
