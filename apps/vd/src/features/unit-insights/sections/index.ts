export { ScrollStore, scrollStoreOf } from './ScrollStore';
export { Section } from './Section';
export { SectionedPage } from './SectionedPage';
export { ProjectDetailsSectionMapping, UnitDetailsSectionMapping } from './sectionMappings';
export { useScrollToStore } from './useScrollToStore';
