import { BottomModalWrapper } from '@core/sheets';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RangeForm, type RangeFormProps } from './RangeForm';

export interface DateRangePickerProps extends RangeFormProps {
  isVisible: boolean;
}

/** A sheet in which an agent taps the first and the last day of a range. */
export function DateRangePicker({ isVisible, ...form }: DateRangePickerProps) {
  const { dateRangePicker } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomModalWrapper
      isVisible={isVisible}
      onDismiss={() => {
        if (isVisible) form.onCancel?.();
      }}
      contentStyle={[dateRangePicker.container, { paddingBottom: bottom }]}
    >
      <RangeForm {...form} />
    </BottomModalWrapper>
  );
}
