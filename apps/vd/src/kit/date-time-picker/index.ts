export { DatetimePicker, type DatetimePickerProps } from './DatetimePicker';
