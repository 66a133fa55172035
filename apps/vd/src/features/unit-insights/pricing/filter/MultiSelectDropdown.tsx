import { Icon } from '@tessel/icon';
import { ChevronDownSmallOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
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
      <Control
        label={formatMessage({ id: texts[ModalType.BedBath] })}
        value={getDisplayText(selection, intentType, types)}
        isDisabled={filter.areTypesDisabled}
        onPress={() => open(ModalType.BedBath)}
      />
      <Text typography="body/s">
        {formatMessage({ id: 'unit_insights.project_pricing_section.header.units_for' })}
      </Text>
      <Control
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

interface ControlProps {
  label: string;
  value: string;
  isDisabled: boolean;
  onPress: () => void;
}

function Control({ label, value, isDisabled, onPress }: ControlProps) {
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
      style={[styles.control, { paddingHorizontal: spacing('x3') }, isDisabled && styles.disabled]}
    >
      <Text typography="label/s" style={styles.value}>
        {value}
      </Text>
      <Icon icon={ChevronDownSmallOutline} width={16} height={16} />
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  sentence: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  control: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  value: { flexShrink: 1 },
  disabled: { opacity: 0.5 },
});
