import { BottomSheet, type BottomSheetHandle } from '@tessel/bottom-sheet';
import { Calendar } from '@tessel/calendar';
import type { RefObject } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { type DateRangeConfig, toDate, toDayText } from '../dates';
import { BOTTOM_SHEET_SNAP_HEIGHT } from '../vocabulary';

interface Props extends Partial<Pick<DateRangeConfig, 'yearsMode' | 'yearsNumber'>> {
  bottomSheetRef: RefObject<BottomSheetHandle | null>;
  title: string;
  /** Dates are texts such as "2030-12-31". */
  value?: string;
  minDate?: string;
  maxDate?: string;
  onChange: (date: string) => void;
}

/** A sheet with a calendar, which closes as soon as a day is picked. */
export function DatePicker({
  bottomSheetRef,
  title,
  value,
  minDate,
  maxDate,
  yearsMode = 'decade',
  yearsNumber = 10,
  onChange,
}: Props) {
  const close = () => bottomSheetRef.current?.close();
  return (
    <BottomSheet ref={bottomSheetRef} snapHeight={BOTTOM_SHEET_SNAP_HEIGHT}>
      <BottomSheet.Header title={title} onPressIcon={close} />
      <BottomSheet.Body>
        <ScrollView contentContainerStyle={styles.centred}>
          <Calendar
            standalone
            selectedDates={value ? [toDate(value)] : []}
            minDate={minDate ? toDate(minDate) : undefined}
            maxDate={maxDate ? toDate(maxDate) : undefined}
            yearsMode={yearsMode}
            yearsNumber={yearsNumber}
            onDatesChange={([date]) => {
              if (!date) return;
              onChange(toDayText(date));
              close();
            }}
          />
        </ScrollView>
      </BottomSheet.Body>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
