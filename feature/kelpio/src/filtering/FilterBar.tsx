import { Accordion, AccordionGroup } from '@tessel/accordion';
import { Chip } from '@tessel/chip';
import { Icon } from '@tessel/icon';
import { CheckOutline, CrossedLargeCloseOutline } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { useTessel } from '@tessel/theme';
import { ScrollView, StyleSheet } from 'react-native';
import { FullScreenModal } from '../FullScreenModal';
import { ModalFooter } from '../ModalFooter';
import { ModalHeader } from '../ModalHeader';
import { useTexts } from '../useTexts';
import type { FilterSection } from './FilterSection';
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
        {modal.filters.map(({ id, summary, applied }) => (
          <Chip key={id} active={applied} onPress={() => open(id)}>
            <Chip.Text>{summary}</Chip.Text>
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

interface KelpioFilterModalProps {
  visible: boolean;
  filters: FilterSection[];
  /** The section that is open at first. */
  activeFilterId?: string;
  onApply: () => void;
  onClear: () => void;
  onClose: () => void;
}

function KelpioFilterModal({
  visible,
  filters,
  activeFilterId,
  onApply,
  onClear,
  onClose,
}: KelpioFilterModalProps) {
  const { close } = useLabels();
  const t = useTexts();
  const andClose = (act: () => void) => () => {
    act();
    onClose();
  };
  return (
    <FullScreenModal visible={visible} onBack={onClose}>
      <ModalHeader
        title={t('filters.modal.modalTitle')}
        leftIcon={CrossedLargeCloseOutline}
        leftIconLabel={close}
        onLeftIconPress={onClose}
      />
      <ScrollView showsVerticalScrollIndicator={false} style={styles.sections}>
        <AccordionGroup defaultOpenItems={activeFilterId ? [activeFilterId] : []}>
          {filters.map(({ id, label, applied, renderContent }) => (
            <Accordion key={id} value={id} bold hasDivider>
              <Accordion.Header style={styles.header}>
                <Accordion.Header.Title>{label}</Accordion.Header.Title>
                {applied && (
                  <Icon icon={CheckOutline} color="icon/brand/red" width={20} height={20} />
                )}
              </Accordion.Header>
              <Accordion.Panel>{renderContent?.()}</Accordion.Panel>
            </Accordion>
          ))}
        </AccordionGroup>
      </ScrollView>
      <ModalFooter
        secondary={{ label: t('filters.modal.clear'), onPress: andClose(onClear) }}
        primary={{
          label: t('filters.modal.apply'),
          onPress: andClose(onApply),
          disabled: filters.some(({ hasError }) => hasError),
        }}
      />
    </FullScreenModal>
  );
}

const styles = StyleSheet.create({
  sections: { flex: 1 },
  header: { justifyContent: 'space-between' },
});
