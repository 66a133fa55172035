export { Checkbox, type CheckboxProps } from './Checkbox';
export { CheckboxType, getIconName } from './getIconName';
