import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { ActionLabel, Category, Event, SegmentActions } from '@vd/shell/analytics/mappers';
import { useSegment } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ListChoice, ListModal, SaleRentalRadioList } from '../../choices';
import { useProjectDetails } from '../../details';
import { getDisplayText } from '../../past-transactions';
import { IntentType } from '../../store/chartCodes';
import { ModalVariant } from '../../store/transactionCodes';
import { ModalType } from '../../store/valuationCodes';
import { FilterControl } from './FilterControl';
import { useUnitTypeFilter } from './useUnitTypeFilter';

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

  const open = (type: ModalType) => {
    sendEvent(Category.ProjectInsights, Event.ProjectInsights, {
      ...events[type],
      projectId: projectId ?? '',
      transactionType: type === ModalType.IntentType ? intentType : '',
    });
    setModal(type);
    setOpen(true);
  };

  const choiceOf = (): ListChoice => {
    if (modal === ModalType.IntentType) {
      return {
        variant: ModalVariant.Radio,
        data: SaleRentalRadioList,
        selectedValue: intentType,
        onSelect: (intent) => filter.selectIntent(intent as IntentType),
      };
    }
    if (intentType === IntentType.Rent) {
      return {
        variant: ModalVariant.Radio,
        data: types.map(({ item }) => item),
        selectedValue: selection[0],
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

const styles = StyleSheet.create({
  sentence: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
