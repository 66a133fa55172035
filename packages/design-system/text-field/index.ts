export type { InputProps } from './Input';
export { TextField, type TextFieldProps } from './TextField';
export { useTextField } from './TextFieldProvider';
