export { DateTimePicker, type DateTimePickerProps, type PickerButtonProps } from './DateTimePicker';
