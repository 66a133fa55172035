import { CardSheet } from '@core/sheets/CardSheet';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { RangeForm, type RangeFormProps } from './RangeForm';

export interface DateRangePickerProps extends RangeFormProps {
  isVisible: boolean;
}

/** A sheet in which an agent taps the first and the last day of a range. */
export const DateRangePicker = ({ isVisible, ...form }: DateRangePickerProps) => (
  <CardSheet
    isVisible={isVisible}
    title={useLocalize().formatMessage({ id: 'datepicker.header' })}
    onClosePress={form.onCancel}
    onDismiss={() => {
      if (isVisible) form.onCancel?.();
    }}
  >
    <RangeForm {...form} />
  </CardSheet>
);
