/*
 * Renders a sentence with two pressable words, the unit types and the kind of transaction, and one
 * shared sheet in which either is changed. A press sends an analytics event, stores which list is
 * wanted and opens the sheet. What is picked there goes through the filter hook into the store,
 * where settleUnitTypes may still adjust it. The component observes the store, so the sentence
 * shows the settled outcome and not merely what was pressed.
 */
import { Icon } from '@tessel/icon';
import { ChevronDownSmallOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import {
  ActionLabel,
  Category,
  Event,
  SegmentActions,
} from '@vd/domain/analytics/insightsVocabulary';
import { useSegment } from '@vd/domain/analytics/useSegment';
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ListChoice } from '../../choices/ListModal';
import { ListModal } from '../../choices/ListModal';
import { SaleRentalRadioList } from '../../choices/unitTypeLists';
import { useProjectDetails } from '../../details/useProjectDetails';
import {
  getDisplayText,
  handleHierarchicalSelection,
  isValidHierarchicalSelection,
} from '../../past-transactions/unitTypes';
import { IntentType } from '../../store/chartCodes';
import { ModalVariant } from '../../store/transactionCodes';
import { useUnitInsightsData } from '../../store/UnitInsightsData';
import { ModalType } from '../../store/valuationCodes';
import { otherIntent, settleUnitTypes } from './settleUnitTypes';
import { availabilityOf, defaultTypeOf, unitTypesOf } from './unitTypesOf';

const texts = {
  [ModalType.BedBath]: 'unit_insights.projectDetails.unit_type',
  [ModalType.IntentType]: 'unit_insights.block_modal.transaction_type.title',
};

const events = {
  [ModalType.BedBath]: {
    label: ActionLabel.ProjectInsightsEditUnitClick,
    action: SegmentActions.ProjectInsightsEditUnitClick,
  },
  [ModalType.IntentType]: {
    label: ActionLabel.ProjectInsightsEditTransactionTypeClick,
    action: SegmentActions.ProjectInsightsEditTransactionTypeClick,
  },
};

/** Chooses in one sentence of which homes the page shows prices, and whether sold or rented. */
export const MultiSelectDropdown = observer(() => {
  const filter = useUnitTypeFilter();
  const { intentType, selection, types } = filter;
  const { projectId } = useProjectDetails();
  const { sendEvent } = useSegment();
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  // The sheet keeps its content while it slides away.
  const [modal, setModal] = useState<ModalType>(ModalType.BedBath);
  const [isOpen, setOpen] = useState(false);

  // The event goes out before anything is picked, so for the transaction type it carries the
  // intent the agent is about to leave, not the new one.
  const open = (type: ModalType) => {
    sendEvent(Category.ProjectInsights, Event.ProjectInsights, {
      ...events[type],
      projectId: projectId ?? '',
      transactionType: type === ModalType.IntentType ? intentType : '',
    });
    setModal(type);
    setOpen(true);
  };

  // Picks the list by modal first and by intent second. Rentals have flat types of which one is
  // chosen, so a selection of ['1'] becomes the selected value '1'. Sales types go in whole, with
  // their sublists, and several can be ticked.
  const choiceOf = (): ListChoice => {
    if (modal === ModalType.IntentType) {
      return {
        variant: ModalVariant.Radio,
        data: SaleRentalRadioList,
        selectedValue: intentType,
        // The list hands back a plain string; the cast holds as long as the items of
        // SaleRentalRadioList are values of IntentType.
        onSelect: (intent) => filter.selectIntent(intent as IntentType),
      };
    }
    if (intentType === IntentType.Rent) {
      return {
        variant: ModalVariant.Radio,
        data: types.map(({ item }) => item),
        selectedValue: selection[0],
        // Wrapped in an array because the selection is kept as a list even where a single rental
        // type is chosen.
        onSelect: (item) => filter.selectTypes([item]),
      };
    }
    return {
      variant: ModalVariant.Check,
      data: types,
      selectedValues: selection,
      onSelect: filter.selectTypes,
    };
  };

  return (
    <View style={[styles.sentence, { gap: spacing('x2') }]}>
      <Text typography="body/s">
        {formatMessage({ id: 'unit_insights.project_pricing_section.header.title' })}
      </Text>
      <FilterControl
        label={formatMessage({ id: texts[ModalType.BedBath] })}
        value={getDisplayText(selection, intentType, types)}
        isDisabled={filter.areTypesDisabled}
        onPress={() => open(ModalType.BedBath)}
      />
      <Text typography="body/s">
        {formatMessage({ id: 'unit_insights.project_pricing_section.header.units_for' })}
      </Text>
      <FilterControl
        label={formatMessage({ id: texts[ModalType.IntentType] })}
        value={intentType}
        isDisabled={filter.isIntentDisabled}
        onPress={() => open(ModalType.IntentType)}
      />
      <ListModal
        title={formatMessage({ id: texts[modal] })}
        isVisible={isOpen}
        setVisible={setOpen}
        choice={choiceOf()}
      />
    </View>
  );
});
MultiSelectDropdown.displayName = 'MultiSelectDropdown';

/**
 * Wrapping lets the sentence break between its words and controls where the screen is narrow.
 */
const styles = StyleSheet.create({
  sentence: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});

/** The homes of a project that its pages are about. For observing components. */
function useUnitTypeFilter() {
  const store = useUnitInsightsData();
  const { haldenProjectMetaData: metadata, intentType, selectedBedBathValues: selection } = store;
  const isAvailable = availabilityOf(metadata);
  // Until metadata is there this is the general tick list, not an empty one.
  const types = useMemo(() => unitTypesOf(metadata, intentType), [metadata, intentType]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other pages change them too
  useEffect(() => settleUnitTypes(store), [store, metadata, intentType, selection]);

  // The unit type control is off when the current intent has no known homes, the intent control
  // when the opposite one has none. With sales known and rentals not, Sale leaves the types
  // enabled and the intent disabled.
  return {
    intentType,
    selection,
    types,
    areTypesDisabled: !isAvailable[intentType],
    isIntentDisabled: !isAvailable[otherIntent[intentType]],

    // Starts the new intent from its default type instead of carrying the rooms over: going from
    // All 3-Beds to rentals of ['1', '2', '3'] selects ['1'].
    selectIntent(intent: IntentType) {
      // The types above still belong to the intent being left, so the list is made anew for the
      // one chosen.
      const chosen = defaultTypeOf(unitTypesOf(metadata, intent), intent);
      store.setIntentType(intent);
      if (isAvailable[intent]) store.setSelectedBedBathValues(chosen ? [chosen] : []);
      if (intent === IntentType.Rent) store.setSimilarProjects([]);
      // Has to follow the setters, since it reads intent and selection back from the store and
      // derives bed and bath from them.
      settleUnitTypes(store);
    },

    // Keeps the list as given when renting, when it is valid as a hierarchy or when it is empty.
    // Otherwise only its first item is applied to the current selection.
    selectTypes(chosen: readonly string[]) {
      const [item] = chosen;
      // An empty list counts as whole, so item is defined wherever the other branch uses it. An
      // emptied selection need not last: settleUnitTypes looks for an offered type to put in its
      // place.
      const isWhole =
        intentType === IntentType.Rent || isValidHierarchicalSelection(chosen, types) || !item;
      store.setSelectedBedBathValues(
        isWhole ? [...chosen] : handleHierarchicalSelection(item, selection, types),
      );
      settleUnitTypes(store);
    },
  };
}

interface FilterControlProps {
  label: string;
  value: string;
  isDisabled: boolean;
  onPress: () => void;
}

/** A word of the sentence that can be changed. */
function FilterControl({ label, value, isDisabled, onPress }: FilterControlProps) {
  const { spacing } = useTessel();
  return (
    <Surface.Pressable
      role="button"
      aria-label={`${label}: ${value}`}
      disabled={isDisabled}
      onPress={onPress}
      borderWidth={1}
      borderColor="border/active/secondary"
      borderRadius="full"
      style={[
        filterControlStyles.control,
        { paddingHorizontal: spacing('x3') },
        isDisabled && filterControlStyles.disabled,
      ]}
    >
      <Text typography="label/s" style={filterControlStyles.value}>
        {value}
      </Text>
      <Icon icon={ChevronDownSmallOutline} width={16} height={16} />
    </Surface.Pressable>
  );
}

const filterControlStyles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  value: { flexShrink: 1 },
  disabled: { opacity: 0.5 },
});
