import { CalendarSheet } from '@core/sheets/CalendarInSheet';
import { DateFormatter } from '@orl/base/helpers/DateFormatter';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Icon } from '@orl/kit/icon/Icon';
import { Label } from '@orl/kit/Label';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { useLabels } from '@tessel/labels';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  label: string;
  value?: Date;
  /** Called without a date when it is cleared. */
  onChange: (date?: Date) => void;
  placeholder?: string;
  subtitle?: string;
  error?: string;
  mandatory?: boolean;
  minimumDate?: Date;
  maximumDate?: Date;
  style?: StyleProp<ViewStyle>;
}

/** A date that the agent chooses in a calendar. */
export function CalendarPicker({
  label,
  value,
  onChange,
  placeholder = '',
  subtitle,
  error,
  mandatory,
  minimumDate,
  maximumDate,
  style,
}: Props) {
  const { clear } = useLabels();
  const [isOpen, setOpen] = useState(false);
  const shown = value ? DateFormatter.formatDate(value) : placeholder;
  return (
    <View style={style}>
      <Label text={label} mandatory={mandatory} />
      <View style={styles.row}>
        <View style={[styles.box, !!error && styles.wrong]}>
          <Touchable
            aria-label={[label, shown].filter(Boolean).join(', ')}
            onPress={() => setOpen(true)}
            style={styles.open}
          >
            <Text style={value ? styles.value : styles.placeholder}>{shown}</Text>
          </Touchable>
          {value && (
            <Touchable aria-label={clear} onPress={() => onChange()} style={styles.clear}>
              <View style={styles.clearCircle}>
                <Icon iconName="close" style={styles.clearIcon} />
              </View>
            </Touchable>
          )}
        </View>
        <Icon iconName="calendar" style={styles.calendar} />
      </View>
      {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      {!!error && (
        <View style={styles.row}>
          <Icon iconName="exclamation_circle_outline" style={styles.errorIcon} />
          <Text style={styles.error}>{error}</Text>
        </View>
      )}
      <CalendarSheet
        isVisible={isOpen}
        title={label}
        selectedDates={[value]}
        minDate={minimumDate}
        maxDate={maximumDate}
        onDatesChange={([date]) => onChange(date)}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    minWidth: 230,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.borderColor,
  },
  wrong: { borderColor: Colors.error },
  placeholder: { ...Fonts.weight300_16, color: Colors.text },
  value: { ...Fonts.weight500_16, color: Colors.label },
  open: { flex: 1, minHeight: 44, justifyContent: 'center', paddingLeft: 12 },
  clear: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  clearCircle: { padding: 4, borderRadius: 10, backgroundColor: Colors.black28 },
  clearIcon: { fontSize: 12, color: Colors.white },
  calendar: { fontSize: 20, color: Colors.black38 },
  subtitle: { ...Fonts.weight300_14, color: Colors.black60 },
  errorIcon: { fontSize: 14, color: Colors.error },
  error: { ...Fonts.weight300_14, color: Colors.error },
});
