import { Chip } from '@tessel/chip';
import { useTessel } from '@tessel/theme';
import { ScrollView } from 'react-native';
import { KelpioFilterModal } from './KelpioFilterModal';
import type { useProjectFilters } from './useFilters';

/** What a list can be narrowed by; what is in force stands out. */
export function FilterBar({ open, modal }: ReturnType<typeof useProjectFilters>) {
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
