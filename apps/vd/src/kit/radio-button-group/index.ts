export { RadioButtonGroup, type RadioButtonGroupProps } from './RadioButtonGroup';
