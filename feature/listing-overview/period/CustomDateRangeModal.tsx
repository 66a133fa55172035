import { TitledSheet } from '@core/sheets/TitledSheet';
import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { useLocalize } from '../useLocalize';
import { PastMonths } from './PastMonths';

interface Props extends RangeProps {
  isVisible: boolean;
}

/** The sheet in which the agent picks the days that the report covers. */
export function CustomDateRangeModal({ isVisible, ...range }: Props) {
  const { formatMessage } = useLocalize();
  return (
    <TitledSheet
      isVisible={isVisible}
      title={formatMessage({ id: 'filter.timeframe.custom' })}
      onDismiss={range.onClose}
    >
      <RangePicker {...range} />
    </TitledSheet>
  );
}

interface RangeProps {
  /** Midnights in UTC. */
  initialStartDate?: Date;
  initialEndDate?: Date;
  onClose: () => void;
  onApply: (startDate: Date, endDate: Date) => void;
}

/** Begins anew whenever the sheet opens: what was not applied is gone. */
function RangePicker({ initialStartDate, initialEndDate, onClose, onApply }: RangeProps) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const [[start, end], setRange] = useState<(number | undefined)[]>([
    initialStartDate?.getTime(),
    initialEndDate?.getTime(),
  ]);

  const pick = (day: number) =>
    setRange(start !== undefined && end === undefined && day >= start ? [start, day] : [day]);

  const apply = () => {
    if (start === undefined || end === undefined) return;
    onApply(new Date(start), new Date(end));
    onClose();
  };

  return (
    <>
      <PastMonths range={[start, end]} onDayPress={pick} />
      <View style={{ alignItems: 'flex-end', padding: spacing('x4') }}>
        <Button disabled={start === undefined || end === undefined} onPress={apply}>
          <Button.Text>{formatMessage({ id: 'custom_date.apply' })}</Button.Text>
        </Button>
      </View>
    </>
  );
}
