export { SectionRow, type SectionRowProps } from './SectionRow';
