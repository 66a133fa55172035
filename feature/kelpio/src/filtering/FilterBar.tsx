import { Chip } from '@tessel/chip';
import { useTessel } from '@tessel/theme';
import { ScrollView } from 'react-native';
import { KelpioFilterModal } from './KelpioFilterModal';
import {
  useLandedTransactionFilters,
  useProjectFilters,
  useTransactionFilters,
} from './useFilters';

/** What a list can be narrowed by; what is in force stands out. */
function FilterBar({ open, modal }: ReturnType<typeof useProjectFilters>) {
  const { spacing } = useTessel();
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ gap: spacing('x2'), paddingHorizontal: spacing('x4') }}
      >
        {modal.filters.map(({ id, label, applied }) => (
          <Chip key={id} active={applied} hitSlop={4} onPress={() => open(id)}>
            <Chip.Text>{label}</Chip.Text>
          </Chip>
        ))}
      </ScrollView>
      <KelpioFilterModal {...modal} />
    </>
  );
}

// What is set in the open filters redraws the bar alone, and not the lists and charts around it.
export const ProjectFilterBar = () => <FilterBar {...useProjectFilters()} />;
export const TransactionFilterBar = () => <FilterBar {...useTransactionFilters()} />;
export const LandedTransactionFilterBar = () => <FilterBar {...useLandedTransactionFilters()} />;
