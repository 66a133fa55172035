import { IconButton } from '@tessel/button';
import { Divider } from '@tessel/divider';
import { Icon } from '@tessel/icon';
import {
  ChevronDownSmallOutline,
  ChevronLeftSmallOutline,
  ChevronRightSmallOutline,
  ChevronUpSmallOutline,
} from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { DefaultSurfaceForeground, Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { monthName, startOfMonth } from './calendarDays';
import { DayGrid } from './DayGrid';
import { type DateLimits, isMonthDisabled, isYearDisabled, nearestMonth } from './dateLimits';
import { MonthGrid } from './MonthGrid';
import { pickDate } from './pickDate';
import { YearList } from './YearList';
import { type YearsMode, yearsOf } from './yearsOf';

export type DatepickerProps = ViewProps &
  DateLimits & {
    /** The chosen day, or the first and the last of a range. */
    selectedDates: (Date | undefined)[];
    /** Receives the whole new selection. */
    onDatesChange: (dates: Date[]) => void;
    dateRange?: boolean;
    yearsMode?: YearsMode;
    yearsNumber?: number;
    /** Such as "dd/mm/yyyy". Without a day in it, months are picked. */
    format?: string;
    onlyCurrentMonthVisible?: boolean;
    disablePreviousYears?: boolean;
    actionsTestIDs?: Partial<
      Record<
        | 'textInputValue'
        | 'calendarIconId'
        | 'clearIconId'
        | 'previousMonthId'
        | 'nextMonthId'
        | 'yearPickerId',
        string
      >
    >;
    standalone?: boolean;
  };

/** The grid of days, months or years. */
export function Datepicker({
  selectedDates,
  onDatesChange,
  dateRange = false,
  minDate,
  maxDate,
  disabledDates,
  yearsMode = 'decade',
  yearsNumber = 10,
  format,
  onlyCurrentMonthVisible,
  disablePreviousYears = false,
  actionsTestIDs,
  standalone = false,
  style,
  ...view
}: DatepickerProps) {
  const { calendarBorderRadius } = useTessel();
  const labels = useLabels();
  const newYear = new Date(new Date().getFullYear(), 0, 1);
  const isFromThisYear = disablePreviousYears && !(minDate && minDate > newYear);
  const limits = { minDate: isFromThisYear ? newYear : minDate, maxDate, disabledDates };
  const [start, end] = selectedDates;
  const selection = dateRange ? [start, end] : [start];
  const picksMonths = format !== undefined && !/dd/i.test(format);

  const [month, setMonth] = useState(() => nearestMonth(start ?? new Date(), limits));
  const [isPickingYear, setIsPickingYear] = useState(false);

  // A day that the caller chooses, as by a preset, is shown.
  const [shownStart, setShownStart] = useState(start?.getTime());
  if (start?.getTime() !== shownStart) {
    setShownStart(start?.getTime());
    if (start) setMonth(startOfMonth(start));
  }

  const pick = (date: Date) => onDatesChange(pickDate(date, selection, dateRange));
  const pickYear = (year: number) => {
    setMonth(nearestMonth(new Date(year, month.getMonth(), 1), limits));
    setIsPickingYear(false);
  };

  const arrow = (name: 'previous' | 'next') => {
    const other = startOfMonth(month, name === 'next' ? 1 : -1);
    return (
      <IconButton
        small
        aria-label={labels[`${name}Month`]}
        testID={actionsTestIDs?.[`${name}MonthId`]}
        disabled={isPickingYear || isMonthDisabled(other, limits)}
        onPress={() => setMonth(other)}
      >
        {name === 'next' ? <ChevronRightSmallOutline /> : <ChevronLeftSmallOutline />}
      </IconButton>
    );
  };

  return (
    <Surface
      {...(!standalone && floating)}
      borderRadius={calendarBorderRadius()}
      {...view}
      style={[styles.picker, style]}
    >
      <View style={styles.controls}>
        {!picksMonths && (
          <View style={styles.monthSelector}>
            {arrow('previous')}
            <Text typography="label/s" aria-live="polite" style={styles.month}>
              {monthName(month)}
            </Text>
            {arrow('next')}
          </View>
        )}
        <Surface.Pressable
          aria-label={`${labels.year} ${month.getFullYear()}`}
          aria-expanded={isPickingYear}
          testID={actionsTestIDs?.yearPickerId}
          borderRadius={calendarBorderRadius()}
          foregroundColor={DefaultSurfaceForeground}
          onPress={() => setIsPickingYear(!isPickingYear)}
          style={[styles.yearToggler, picksMonths && styles.fullWidth]}
        >
          <Text typography="label/s">{month.getFullYear()}</Text>
          <Icon icon={isPickingYear ? ChevronUpSmallOutline : ChevronDownSmallOutline} />
        </Surface.Pressable>
      </View>
      <Divider style={styles.divider} />
      {isPickingYear && (
        <YearList
          years={yearsOf(yearsMode, yearsNumber, limits.minDate?.getFullYear())}
          chosen={month.getFullYear()}
          isDisabled={(year) => isYearDisabled(year, limits)}
          onPick={pickYear}
        />
      )}
      {!isPickingYear && picksMonths && (
        <MonthGrid
          year={month.getFullYear()}
          selectedDates={selection}
          limits={limits}
          onPick={pick}
        />
      )}
      {!isPickingYear && !picksMonths && (
        <DayGrid
          month={month}
          selectedDates={selection}
          limits={limits}
          onlyCurrentMonthVisible={onlyCurrentMonthVisible}
          onPick={pick}
        />
      )}
    </Surface>
  );
}

const floating = {
  backgroundColor: 'fill/neutral/secondary',
  borderColor: 'border/active/secondary',
  borderWidth: 1,
  elevation: 'soft/down/medium',
} as const;

const styles = StyleSheet.create({
  picker: { width: 312, paddingTop: 24, paddingBottom: 16 },
  controls: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 16 },
  monthSelector: {
    width: '60%',
    flexDirection: 'row',
    justifyContent: 'flex-start',
    alignItems: 'center',
    gap: 4,
  },
  month: { width: '40%', textAlign: 'center' },
  yearToggler: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  fullWidth: { width: '100%' },
  divider: { marginTop: 24, marginBottom: 16 },
});
