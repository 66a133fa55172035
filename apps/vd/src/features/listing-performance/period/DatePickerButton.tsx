import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { ChevronDownSmallOutline } from '@tessel/icons';
import { useStore } from '@vd/shell/hooks';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { DatePickerCodes } from '../store/performanceCodes';
import { getDateFromCode } from '../store/performanceDates';
import { useDatePickerOptions } from './useDatePickerOptions';
import { usePeriodEvents } from './usePeriodEvents';

/** Names the period that is shown, and leads to the others. */
export const DatePickerButton = observer(() => {
  const { data, setDateRange, show } = useStore().listingPerformanceInsightsService;
  const { selectedDateInterval: code, listingId, lastSelectedDateRange: picked } = data;
  const { sendClick, sendSelection } = usePeriodEvents();
  const options = useDatePickerOptions();
  const description = options.find((option) => option.code === code)?.description ?? '';

  useEffect(() => {
    if (code === DatePickerCodes.Custom || !listingId) return;
    const range = { startDate: picked.startDate, endDate: picked.endDate };
    setDateRange(getDateFromCode(code, true, range), getDateFromCode(code, false, range));
  }, [setDateRange, code, listingId, picked.startDate, picked.endDate]);

  const seen = useRef(code);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each period that is chosen
  useEffect(() => {
    if (seen.current !== code && code !== DatePickerCodes.Custom) sendSelection(code, description);
    seen.current = code;
  }, [code]);

  return (
    <Button
      small
      type="secondary"
      onPress={() => {
        sendClick();
        show({ showDateSelectorModal: true });
      }}
    >
      <Button.Text>{description}</Button.Text>
      <Icon icon={ChevronDownSmallOutline} width={24} />
    </Button>
  );
});
DatePickerButton.displayName = 'DatePickerButton';
