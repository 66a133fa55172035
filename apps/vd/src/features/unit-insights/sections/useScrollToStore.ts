import { useStore } from '@vd/domain/useStore';
import { useEffect } from 'react';
import { scrollStoreOf } from './ScrollStore';
import { type SectionMapping, UnitDetailsSectionMapping } from './sectionMappings';

/** Moves between the sections of a page, all of which give the same mapping. For observing components. */
export function useScrollToStore(mapping: SectionMapping = UnitDetailsSectionMapping) {
  const store = scrollStoreOf(useStore());
  const { currentSectionMapping } = store;

  useEffect(() => {
    if (JSON.stringify(store.currentSectionMapping) === JSON.stringify(mapping)) return;
    store.initializeScrollRefs(mapping);
    const [first = {}] = Object.values(mapping);
    const [name] = Object.values(first);
    if (name) store.setSelectedSection(name);
  }, [store, mapping]);

  return {
    scrollViewRef: store.scrollViewRef,
    contentRef: store.contentRef,
    sectionRefs: currentSectionMapping ? store.sectionRefs : {},
    showModal: store.showModal,
    selectedSection: store.selectedSection,
    scrollToSection: store.scrollToSection,
    setShowModal: store.setShowModal,
  };
}
