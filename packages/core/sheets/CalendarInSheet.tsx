import { Calendar, type CalendarProps } from '@tessel/calendar';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CardSheet } from './CardSheet';

export interface CalendarSheetProps extends CalendarProps {
  isVisible: boolean;
  title?: string;
  /** However it closes. A choice closes it as well. */
  onClose: () => void;
}

/** A calendar that covers nothing of the page that the agent still needs. */
export const CalendarSheet = ({
  isVisible,
  title,
  onClose,
  onDatesChange,
  ...calendar
}: CalendarSheetProps) => (
  <CardSheet isVisible={isVisible} title={title} onClosePress={onClose} onDismiss={onClose}>
    <Calendar
      {...calendar}
      standalone
      onDatesChange={(dates) => {
        onDatesChange(dates);
        if (dates.length > 1 || !calendar.dateRange) onClose();
      }}
      style={styles.calendar}
    />
  </CardSheet>
);

/** The field of a date, which opens its calendar in a sheet. */
export function CalendarInSheet({ title, ...calendar }: CalendarProps & { title?: string }) {
  const [isOpen, setOpen] = useState(false);
  const { selectedDates, onDatesChange, dateRange, minDate, maxDate, disabledDates } = calendar;
  return (
    <>
      <Calendar {...calendar} onOpen={() => setOpen(true)} />
      <CalendarSheet
        isVisible={isOpen}
        title={title ?? calendar.inputTitle}
        onClose={() => setOpen(false)}
        {...{ selectedDates, onDatesChange, dateRange, minDate, maxDate, disabledDates }}
      />
    </>
  );
}

const styles = StyleSheet.create({ calendar: { alignSelf: 'center', paddingTop: 0 } });
