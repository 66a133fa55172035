import type { ValueOf } from '@vd/shell/constants/ValueOf';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropdownCta } from '../address/DropdownCta';
import { ListModal } from '../choices';
import { DateRange, DateRangeFilter } from '../store/DateRange';
import { ModalVariant } from '../store/transactionCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';

const FilterModalType = { DateRange: 'date_range', Project: 'project' } as const;
type FilterModalType = ValueOf<typeof FilterModalType>;

const texts = 'unit_insights.projectDetails.similarTransactions.filter.';

/** Chooses of which project and from when the similar transactions are. */
export const TransactionChoices = observer(() => {
  const store = useUnitInsightsData();
  const { formatMessage } = useLocalize();
  // The sheet keeps its content while it slides away.
  const [opened, setOpened] = useState<FilterModalType>(FilterModalType.Project);
  const [isOpen, setOpen] = useState(false);

  const fields = {
    [FilterModalType.Project]: {
      title: formatMessage({ id: `${texts}projects` }),
      data: store.similarProjectNames,
      selectedValue: String(store.filters.projectName ?? ''),
      choose: (projectName: string) => store.setFilters({ projectName }),
    },
    [FilterModalType.DateRange]: {
      title: formatMessage({ id: `${texts}date_range` }),
      data: Object.values(DateRange),
      selectedValue: store.selectedDatelabel,
      choose(label: string) {
        const range = Object.values(DateRange).find((one) => one === label);
        if (!range) return;
        store.setSelectedDatelabel(range);
        store.setFilters({ contractDate: DateRangeFilter(range) });
      },
    },
  };
  const fieldOf = (type: FilterModalType) => (
    <DropdownCta
      title={fields[type].title}
      placeholder=""
      selectedValue={fields[type].selectedValue}
      isDisabled={fields[type].data.length === 0}
      onPress={() => {
        setOpened(type);
        setOpen(true);
      }}
    />
  );
  const { title, data, selectedValue, choose } = fields[opened];
  return (
    <>
      {fieldOf(FilterModalType.Project)}
      <View style={styles.half}>{fieldOf(FilterModalType.DateRange)}</View>
      <ListModal
        title={title}
        isVisible={isOpen}
        setVisible={setOpen}
        choice={{
          variant: ModalVariant.Radio,
          data,
          selectedValue,
          onSelect: (chosen) => {
            choose(chosen);
            setOpen(false);
          },
        }}
      />
    </>
  );
});
TransactionChoices.displayName = 'TransactionChoices';

const styles = StyleSheet.create({ half: { width: '50%' } });
