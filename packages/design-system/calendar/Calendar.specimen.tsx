import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Calendar, type CalendarProps } from './Calendar';

const day = (date: number) => new Date(2026, 2, date);

const Picker = ({ initial = [], ...calendar }: Partial<CalendarProps> & { initial?: Date[] }) => {
  const [dates, setDates] = useState(initial);
  return <Calendar selectedDates={dates} onDatesChange={setDates} {...calendar} />;
};

export const Single = () => <Picker standalone initial={[day(12)]} minDate={day(5)} />;
export const Range = () => (
  <Picker
    standalone
    dateRange
    onlyCurrentMonthVisible
    initial={[day(4), day(17)]}
    disabledDates={[new Date('2026-03-24')]}
  />
);
export const Months = () => <Picker standalone format="mm/yyyy" initial={[day(1)]} />;

export const WithField = () => (
  <View style={styles.column}>
    <Picker inputTitle="Viewing" inputHelpText="The owner is away on Sundays" isClearable />
    <Picker inputTitle="Period" dateRange isClearable initial={[day(3), day(18)]} />
    <Picker inputTitle="Disabled" inputDisabled initial={[day(3)]} />
    <Picker hasError inputHelpText="Choose a day" placeholder="Any day" />
  </View>
);

const styles = StyleSheet.create({ column: { gap: 24 } });
