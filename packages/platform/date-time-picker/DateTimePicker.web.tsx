import dayjs from 'dayjs';
import { type CSSProperties, useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { DateTimePickerProps } from './DateTimePicker';

const styles = {
  dialog: { width: 264, padding: '24px 24px 8px', border: 0, borderRadius: 16 },
  field: {
    boxSizing: 'border-box',
    width: '100%',
    padding: 12,
    border: '1px solid #8a939b',
    borderRadius: 8,
    font: '16px system-ui, sans-serif',
  },
} satisfies Record<string, CSSProperties>;

const formats = { date: 'YYYY-MM-DD', time: 'HH:mm' };

/** The browser's own field, in a dialog above the page. */
export function DateTimePicker({
  isVisible,
  mode,
  date = new Date(),
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
  testID,
  CancelButton,
  ConfirmButton,
}: DateTimePickerProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const field = useRef<HTMLInputElement>(null);
  const written = (moment?: Date) => moment && dayjs(moment).format(formats[mode]);

  useEffect(() => {
    if (isVisible) dialog.current?.showModal();
    else dialog.current?.close();
  }, [isVisible]);

  function confirm() {
    // A date out of the limits can still be typed. The browser says what is wrong with it.
    if (!field.current?.reportValidity()) return;
    const chosen = field.current.value;
    const day = dayjs(date).format(formats.date);
    onConfirm(dayjs(mode === 'date' ? `${chosen}T00:00` : `${day}T${chosen}`).toDate());
  }

  return (
    <dialog ref={dialog} data-testid={testID} onCancel={onCancel} style={styles.dialog}>
      <View style={{ gap: 12 }}>
        <input
          ref={field}
          key={String(isVisible)}
          type={mode}
          required
          aria-label={mode}
          defaultValue={written(date)}
          min={written(minimumDate)}
          max={written(maximumDate)}
          style={styles.field}
        />
        <ConfirmButton onPress={confirm} />
        <CancelButton onPress={onCancel} />
      </View>
    </dialog>
  );
}
