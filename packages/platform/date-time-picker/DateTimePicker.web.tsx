import dayjs from 'dayjs';
import { useEffect, useRef } from 'react';
import { Text } from 'react-native';
import type { DateTimePickerProps } from './DateTimePicker';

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
}: DateTimePickerProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const field = useRef<HTMLInputElement>(null);
  const written = (moment?: Date) => moment && dayjs(moment).format(formats[mode]);

  useEffect(() => {
    if (isVisible) dialog.current?.showModal();
    else dialog.current?.close();
  }, [isVisible]);

  function confirm() {
    const chosen = field.current?.value;
    if (!chosen) return;
    const day = dayjs(date).format(formats.date);
    onConfirm(dayjs(mode === 'date' ? `${chosen}T00:00` : `${day}T${chosen}`).toDate());
  }

  return (
    <dialog ref={dialog} data-testid={testID} onCancel={onCancel}>
      <input
        ref={field}
        key={String(isVisible)}
        type={mode}
        aria-label={mode}
        defaultValue={written(date)}
        min={written(minimumDate)}
        max={written(maximumDate)}
      />
      <button type="button" onClick={confirm}>
        <Text>OK</Text>
      </button>
      <button type="button" onClick={onCancel}>
        <Text>Cancel</Text>
      </button>
    </dialog>
  );
}
