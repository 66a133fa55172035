import type { BottomSheetHandle } from '@tessel/bottom-sheet';
import { CalendarDaysOutline } from '@tessel/icons';
import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { fullDate, getDateRangeConfig, getDefaultDateTo, getPresetDates } from '../dates';
import { useTexts } from '../useTexts';
import { DateRangePreset } from '../vocabulary';
import { ChoiceChips } from './ChoiceChips';
import { DatePicker } from './DatePicker';
import type { ControlProps } from './FilterSection';

interface Dates {
  contractDateFrom: string;
  contractDateTo: string;
}

interface DateFieldProps extends Omit<Parameters<typeof DatePicker>[0], 'bottomSheetRef'> {
  value: string;
}

function DateField(picker: DateFieldProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  const open = () => sheet.current?.open();
  return (
    <View style={styles.field}>
      <TextField>
        <TextField.TitleLayout>
          <TextField.TitleLayout.Title>{picker.title}</TextField.TitleLayout.Title>
        </TextField.TitleLayout>
        <TextField.InputLayout onPress={open}>
          <TextField.InputLayout.Input readOnly value={fullDate(picker.value)} onPress={open} />
          <TextField.InputLayout.Icon>
            <CalendarDaysOutline />
          </TextField.InputLayout.Icon>
        </TextField.InputLayout>
      </TextField>
      <DatePicker bottomSheetRef={sheet} {...picker} />
    </View>
  );
}

/** The usual periods, or any two days. One project is shown as far back as there are records. */
export function DateRangeFilter({
  filters,
  onChange,
  fullHistory = false,
}: ControlProps<Dates> & { fullHistory?: boolean }) {
  const { spacing } = useTessel();
  const t = useTexts();
  const { contractDateFrom: from, contractDateTo: to } = filters;
  const { allTimeFrom, fromMinDate, ...years } = getDateRangeConfig(fullHistory);
  const presets = Object.values(DateRangePreset);
  const chosen = presets.find((preset) => {
    const [start, end] = getPresetDates(preset, allTimeFrom);
    return start === from && end === to;
  });
  return (
    <View style={{ gap: spacing('x4') }}>
      <ChoiceChips
        choices={presets.map((value) => ({ value, label: t(`filters.dateRange.${value}`) }))}
        value={chosen}
        onChange={(preset) => {
          const [contractDateFrom, contractDateTo] = getPresetDates(preset, allTimeFrom);
          onChange({ contractDateFrom, contractDateTo });
        }}
      />
      <View style={[styles.row, { gap: spacing('x3') }]}>
        <DateField
          {...years}
          title={t('filters.dateRange.from')}
          value={from}
          minDate={fromMinDate}
          maxDate={to}
          onChange={(contractDateFrom) => onChange({ contractDateFrom })}
        />
        <DateField
          {...years}
          title={t('filters.dateRange.to')}
          value={to}
          minDate={from}
          maxDate={getDefaultDateTo()}
          onChange={(contractDateTo) => onChange({ contractDateTo })}
        />
      </View>
    </View>
  );
}

export const FullDateRangeFilter = (control: ControlProps<Dates>) => (
  <DateRangeFilter {...control} fullHistory />
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, field: { flex: 1 } });
