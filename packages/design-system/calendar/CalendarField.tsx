import { CalendarDaysOutline, CrossedSmallDeleteRemoveOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { TextField } from '@tessel/text-field';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Datepicker, type DatepickerProps } from './Datepicker';
import { localeDate, localePattern } from './localeTexts';

export type CalendarFieldProps = Omit<DatepickerProps, 'standalone'> & {
  inputTitle?: string;
  inputHelpText?: string;
  inputDisabled?: boolean;
  hasError?: boolean;
  /** Instead of the way in which the device writes a date. */
  placeholder?: string;
  isClearable?: boolean;
  onClear?: () => void;
};

export function CalendarField({
  inputTitle,
  inputHelpText,
  inputDisabled = false,
  hasError = false,
  placeholder,
  isClearable = false,
  onClear,
  selectedDates,
  onDatesChange,
  dateRange = false,
  minDate,
  maxDate,
  disabledDates,
  yearsMode,
  yearsNumber,
  format,
  onlyCurrentMonthVisible,
  disablePreviousYears,
  actionsTestIDs,
  testID,
  style,
  ...view
}: CalendarFieldProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [start, end] = selectedDates;
  const isComplete = Boolean(start && (end || !dateRange));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new selection closes the grid, also from one complete range to the next
  useEffect(() => {
    if (isComplete) setIsOpen(false);
  }, [isComplete, start?.getTime(), end?.getTime(), dateRange]);

  const range = start || end ? `${localeDate(start)} - ${localeDate(end)}` : '';
  const value = dateRange ? range : localeDate(start);
  const shown = value || placeholder || localePattern();

  const onToggleDatepicker = () => setIsOpen(!isOpen);
  const onClearIconPress = () => {
    onDatesChange([]);
    onClear?.();
  };
  const onPick = (dates: Date[]) => {
    onDatesChange(dates);
    // The day that was chosen before is no new selection, but the agent is done.
    if (!dateRange) setIsOpen(false);
  };

  return (
    <View {...view} testID={testID} style={[isOpen && styles.raised, style]}>
      <TextField error={hasError} disabled={inputDisabled}>
        {inputTitle && (
          <TextField.TitleLayout>
            <TextField.TitleLayout.Title>{inputTitle}</TextField.TitleLayout.Title>
          </TextField.TitleLayout>
        )}
        <TextField.InputLayout testID={`${testID}-input`} onPress={onToggleDatepicker}>
          <Pressable
            accessibilityRole="button"
            aria-label={[inputTitle, shown].filter(Boolean).join(', ')}
            aria-expanded={isOpen}
            disabled={inputDisabled}
            onPress={onToggleDatepicker}
            style={styles.text}
          >
            <Text
              typography="body/xs"
              color={value && !inputDisabled ? 'text/active/primary' : 'text/inactive/primary'}
              numberOfLines={1}
              testID={actionsTestIDs?.textInputValue}
            >
              {shown}
            </Text>
          </Pressable>
          {isClearable && value && (
            <TextField.InputLayout.Icon
              aria-label="Clear"
              testID={actionsTestIDs?.clearIconId}
              onPress={onClearIconPress}
            >
              <CrossedSmallDeleteRemoveOutline />
            </TextField.InputLayout.Icon>
          )}
          <TextField.InputLayout.Icon testID={actionsTestIDs?.calendarIconId}>
            <CalendarDaysOutline />
          </TextField.InputLayout.Icon>
        </TextField.InputLayout>
        {inputHelpText && (
          <TextField.HelperLayout>
            <TextField.HelperLayout.HelpText>{inputHelpText}</TextField.HelperLayout.HelpText>
          </TextField.HelperLayout>
        )}
      </TextField>
      {isOpen && (
        <Datepicker
          selectedDates={selectedDates}
          onDatesChange={onPick}
          dateRange={dateRange}
          minDate={minDate}
          maxDate={maxDate}
          disabledDates={disabledDates}
          yearsMode={yearsMode}
          yearsNumber={yearsNumber}
          format={format}
          onlyCurrentMonthVisible={onlyCurrentMonthVisible}
          disablePreviousYears={disablePreviousYears}
          actionsTestIDs={actionsTestIDs}
          style={styles.grid}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Above what follows the field on the screen.
  raised: { zIndex: 1 },
  grid: { position: 'absolute', top: '100%' },
  text: { flex: 1, alignSelf: 'stretch', paddingVertical: 12, justifyContent: 'center' },
});
