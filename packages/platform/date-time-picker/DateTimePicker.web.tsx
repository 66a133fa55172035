import dayjs from 'dayjs';
import { type CSSProperties, useEffect, useRef } from 'react';
import type { DateTimePickerProps } from './DateTimePicker';

const font = 'system-ui, sans-serif';
const styles = {
  dialog: { width: 264, padding: '24px 24px 12px', border: 0, borderRadius: 16 },
  field: {
    boxSizing: 'border-box',
    width: '100%',
    padding: 12,
    border: '1px solid #8a939b',
    borderRadius: 8,
    font: `16px ${font}`,
  },
  buttons: { display: 'flex', justifyContent: 'flex-end', margin: '12px -12px 0 0' },
  button: {
    padding: '10px 12px',
    border: 0,
    background: 'none',
    font: `600 15px ${font}`,
    color: '#0c59bc',
    cursor: 'pointer',
  },
} satisfies Record<string, CSSProperties>;

const labels = { cancel: 'Cancel', confirm: 'OK' };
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
    <dialog ref={dialog} data-testid={testID} onCancel={onCancel} style={styles.dialog}>
      <input
        ref={field}
        key={String(isVisible)}
        type={mode}
        aria-label={mode}
        defaultValue={written(date)}
        min={written(minimumDate)}
        max={written(maximumDate)}
        style={styles.field}
      />
      <div style={styles.buttons}>
        <button type="button" onClick={onCancel} style={styles.button}>
          {labels.cancel}
        </button>
        <button type="button" onClick={confirm} style={styles.button}>
          {labels.confirm}
        </button>
      </div>
    </dialog>
  );
}
