export { daysOnPage, isSameDay, sameMonth } from './calendarPage';
export { DateRangeCalendar, type DateRangeCalendarProps } from './DateRangeCalendar';
export { DateRangePicker, type DateRangePickerProps } from './DateRangePicker';
export { createSelections, type DateRange, type Selections } from './selections';
