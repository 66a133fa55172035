import { CalendarField, type CalendarFieldProps } from './CalendarField';
import { Datepicker } from './Datepicker';

export type CalendarProps = CalendarFieldProps & {
  /** The grid alone, as for a sheet. */
  standalone?: boolean;
};

/** Picks a date or a range of them, in a grid that a field opens or that stands by itself. */
export const Calendar = ({
  standalone = false,
  testID = 'tessel-calendar',
  ...calendar
}: CalendarProps) =>
  standalone ? (
    <Datepicker standalone testID={testID} {...calendar} />
  ) : (
    <CalendarField testID={testID} {...calendar} />
  );
