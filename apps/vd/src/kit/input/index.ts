export { Input, type InputHandle, type InputProps } from './Input';
export { InputRightAccessory, type InputRightAccessoryProps } from './InputRightAccessory';
