export { ColumnsLayout, type ColumnsLayoutProps } from './ColumnsLayout';
export { EmptyStateCommonLayout, type EmptyStateCommonLayoutProps } from './EmptyStateCommonLayout';
export { FieldLayout, type FieldLayoutProps } from './FieldLayout';
export { FilterLayout, type FilterLayoutProps } from './FilterLayout';
export { Form, type FormProps } from './Form';
export { MediaLayout, type MediaLayoutProps } from './MediaLayout';
export { SelectionRowLayout, type SelectionRowLayoutProps } from './SelectionRowLayout';
export { WarningReminderLayout, type WarningReminderLayoutProps } from './WarningReminderLayout';
