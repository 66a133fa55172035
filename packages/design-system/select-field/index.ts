export { SelectField, type SelectFieldProps } from './SelectField';
export { SelectFieldContent, type SelectFieldContentProps } from './SelectFieldContent';
export {
  ICON_SIZE,
  SelectFieldIconArrow,
  SelectFieldIconArrow as SelectFiledIconArrow,
} from './SelectFieldIconArrow';
export { SelectFieldItem, type SelectFieldItemProps } from './SelectFieldItem';
