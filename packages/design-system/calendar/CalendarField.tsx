import { CalendarDaysOutline, CrossedSmallDeleteRemoveOutline } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { MeasurableProvider, type Measure } from '@tessel/popover';
import { Text } from '@tessel/text';
import { TextField } from '@tessel/text-field';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { BeneathField } from './BeneathField';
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
  /** Shows the calendar elsewhere, in place of right beneath the field. */
  onOpen?: () => void;
};

export function CalendarField({
  inputTitle,
  inputHelpText,
  inputDisabled = false,
  hasError = false,
  placeholder,
  isClearable = false,
  onClear,
  onOpen,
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
  const { clear } = useLabels();
  const [isOpen, setIsOpen] = useState(false);
  const [field, setField] = useState<Measure>({ x: 0, y: 0, width: 0, height: 0 });
  const [start, end] = selectedDates;
  const isComplete = Boolean(start && (end || !dateRange));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new selection closes the grid, also from one complete range to the next
  useEffect(() => {
    if (isComplete) setIsOpen(false);
  }, [isComplete, start?.getTime(), end?.getTime(), dateRange]);

  const range = start || end ? `${localeDate(start)} - ${localeDate(end)}` : '';
  const value = dateRange ? range : localeDate(start);
  const shown = value || placeholder || localePattern();

  const onToggleDatepicker = onOpen ?? (() => setIsOpen(!isOpen));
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
    <View {...view} testID={testID} style={style}>
      <MeasurableProvider isMeasureChanged={isOpen} onMeasure={setField}>
        <View>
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
                  aria-label={clear}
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
        </View>
      </MeasurableProvider>
      <BeneathField isVisible={isOpen} field={field} onDismiss={() => setIsOpen(false)}>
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
        />
      </BeneathField>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, alignSelf: 'stretch', paddingVertical: 12, justifyContent: 'center' },
});
