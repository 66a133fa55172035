import { useScreenEnd } from '@core/navigation';
import { Icon } from '@tessel/icon';
import { ChevronDownSmallOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ListModal } from '../choices/ListModal';
import { ModalVariant } from '../store/transactionCodes';
import { scrollStoreOf } from './ScrollStore';
import { navigationOf, type SectionMapping } from './sectionMappings';
import { useScrollToStore } from './useScrollToStore';

interface Props extends PropsWithChildren {
  mapping: SectionMapping;
  /** In place of the jump, which it makes itself. */
  onSectionSelect?: (name: string) => void;
}

/** A long page under a header from which one jumps to its sections. */
export const SectionedPage = observer(({ mapping, onSectionSelect, children }: Props) => {
  const { clear } = scrollStoreOf(useStore());
  const sections = useScrollToStore(mapping);
  const { formatMessage } = useLocalize();
  const { color, spacing } = useTessel();
  const title = formatMessage({ id: 'unit_insights.sections' });
  useEffect(() => clear, [clear]);

  return (
    <Surface backgroundColor="surface" style={styles.page}>
      <Surface
        backgroundColor="surface"
        elevation="soft/down/small"
        style={[styles.header, { borderColor: color('border/active/secondary') }]}
      >
        <Surface.Pressable
          role="button"
          aria-label={`${title}: ${sections.selectedSection}`}
          onPress={() => sections.setShowModal(true)}
          style={[styles.picker, { paddingHorizontal: spacing('x4') }]}
        >
          <Text typography="label/m" style={styles.name}>
            {sections.selectedSection}
          </Text>
          <Icon icon={ChevronDownSmallOutline} />
        </Surface.Pressable>
      </Surface>
      <ScrollView ref={sections.scrollViewRef} contentContainerStyle={useScreenEnd()}>
        <View
          ref={sections.contentRef}
          collapsable={false}
          style={{ gap: spacing('x8'), padding: spacing('x4') }}
        >
          {children}
        </View>
      </ScrollView>
      <ListModal
        title={title}
        isVisible={sections.showModal}
        setVisible={sections.setShowModal}
        choice={{
          variant: ModalVariant.Tick,
          data: navigationOf(mapping),
          selectedValue: sections.selectedSection,
          onSelect: (name) => {
            sections.setShowModal(false);
            (onSectionSelect ?? sections.scrollToSection)(name);
          },
        }}
      />
    </Surface>
  );
});
SectionedPage.displayName = 'SectionedPage';

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { borderBottomWidth: StyleSheet.hairlineWidth, zIndex: 1 },
  picker: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  name: { flex: 1 },
});
