/*
 * Gives an observing component the current intent, the selection and the offered types, with two
 * functions that write to the store and then have settleUnitTypes correct the outcome. The effect
 * settles in the same way when metadata, intent or selection change by another route.
 */
import { useEffect, useMemo } from 'react';
import { handleHierarchicalSelection, isValidHierarchicalSelection } from '../../past-transactions';
import { IntentType } from '../../store/chartCodes';
import { useUnitInsightsData } from '../../store/UnitInsightsData';
import { otherIntent, settleUnitTypes } from './settleUnitTypes';
import { availabilityOf, defaultTypeOf, unitTypesOf } from './unitTypesOf';

/** The homes of a project that its pages are about. For observing components. */
export function useUnitTypeFilter() {
  const store = useUnitInsightsData();
  const { haldenProjectMetaData: metadata, intentType, selectedBedBathValues: selection } = store;
  const isAvailable = availabilityOf(metadata);
  const types = useMemo(() => unitTypesOf(metadata, intentType), [metadata, intentType]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other pages change them too
  useEffect(() => settleUnitTypes(store), [store, metadata, intentType, selection]);

  return {
    intentType,
    selection,
    types,
    areTypesDisabled: !isAvailable[intentType],
    isIntentDisabled: !isAvailable[otherIntent[intentType]],

    selectIntent(intent: IntentType) {
      const chosen = defaultTypeOf(unitTypesOf(metadata, intent), intent);
      store.setIntentType(intent);
      // Without homes of that intent the old selection stays, and settleUnitTypes turns back to
      // the other intent if that one has some.
      if (isAvailable[intent]) store.setSelectedBedBathValues(chosen ? [chosen] : []);
      if (intent === IntentType.Rent) store.setSimilarProjects([]);
      settleUnitTypes(store);
    },

    selectTypes(chosen: readonly string[]) {
      const [item] = chosen;
      // A list that breaks the hierarchy is not stored as it came: its first item is worked into
      // the previous selection instead.
      const isWhole =
        intentType === IntentType.Rent || isValidHierarchicalSelection(chosen, types) || !item;
      store.setSelectedBedBathValues(
        isWhole ? [...chosen] : handleHierarchicalSelection(item, selection, types),
      );
      settleUnitTypes(store);
    },
  };
}
