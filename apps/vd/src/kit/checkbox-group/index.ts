export { CheckboxGroup, type CheckboxGroupProps } from './CheckboxGroup';
export { CheckboxGroupItem, type CheckboxGroupItemProps } from './CheckboxGroupItem';
