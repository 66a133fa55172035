export { RadioButton, type RadioButtonProps, type RadioOption } from './RadioButton';
