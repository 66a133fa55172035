export { CalendarPicker } from './CalendarPicker';
