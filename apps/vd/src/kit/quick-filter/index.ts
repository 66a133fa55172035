export { QuickFilter, type QuickFilterProps } from './QuickFilter';
