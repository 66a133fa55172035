export { ProjectDetailsSectionMapping } from '../store/projectCodes';
export { Section } from './Section';
export { SectionedPage } from './SectionedPage';
export { UnitDetailsSectionMapping } from './sectionMappings';
export { useScrollToStore } from './useScrollToStore';
