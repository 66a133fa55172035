export { ProjectDetailsSectionMapping } from '../store/projectCodes';
export { ScrollStore, scrollStoreOf } from './ScrollStore';
export { Section } from './Section';
export { SectionedPage } from './SectionedPage';
export { UnitDetailsSectionMapping } from './sectionMappings';
export { useScrollToStore } from './useScrollToStore';
