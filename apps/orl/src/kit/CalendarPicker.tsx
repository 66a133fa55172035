import { DateFormatter } from '@orl/base/helpers/DateFormatter';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Button } from '@orl/kit/Button';
import { Icon } from '@orl/kit/icon/Icon';
import { Label } from '@orl/kit/Label';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { DateTimePicker } from '@platform/date-time-picker';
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

const Confirm = ({ onPress }: { onPress: () => void }) => (
  <Button title={t('ok')} onPress={onPress} />
);
const Cancel = ({ onPress }: { onPress: () => void }) => (
  <Button title={t('cancel')} onPress={onPress} style={styles.cancel} />
);

/** A date that the agent chooses in the phone's own calendar. */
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
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={style}>
      <Label text={label} mandatory={mandatory} />
      <View style={styles.row}>
        <Touchable
          aria-label={label}
          onPress={() => setOpen(true)}
          style={[styles.box, !!error && styles.wrong]}
        >
          <Text style={value ? styles.value : styles.placeholder}>
            {value ? DateFormatter.formatDate(value) : placeholder}
          </Text>
          {value && (
            <Touchable
              aria-label="Clear"
              hitSlop={12}
              onPress={() => onChange()}
              style={styles.clear}
            >
              <Icon iconName="close" style={styles.clearIcon} />
            </Touchable>
          )}
        </Touchable>
        <Icon iconName="calendar" style={styles.calendar} />
      </View>
      {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      {!!error && (
        <View style={styles.row}>
          <Icon iconName="exclamation_circle_outline" style={styles.errorIcon} />
          <Text style={styles.error}>{error}</Text>
        </View>
      )}
      <DateTimePicker
        isVisible={isOpen}
        mode="date"
        date={value}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onConfirm={(date) => {
          setOpen(false);
          onChange(date);
        }}
        onCancel={() => setOpen(false)}
        ConfirmButton={Confirm}
        CancelButton={Cancel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    minWidth: 230,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.borderColor,
  },
  wrong: { borderColor: Colors.error },
  placeholder: { ...Fonts.weight300_16, color: Colors.text },
  value: { ...Fonts.weight500_16, color: Colors.label },
  clear: { padding: 4, borderRadius: 10, backgroundColor: Colors.black28 },
  clearIcon: { fontSize: 12, color: Colors.white },
  calendar: { fontSize: 20, color: Colors.black38 },
  subtitle: { ...Fonts.weight300_14, color: Colors.black60 },
  errorIcon: { fontSize: 14, color: Colors.error },
  error: { ...Fonts.weight300_14, color: Colors.error },
  cancel: { backgroundColor: Colors.white },
});
