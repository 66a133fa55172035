import { ownedAtom } from '@core/usecase';
import { Button } from '@tessel/button';
import { ChevronDownSmallOutline } from '@tessel/icons';
import { useStore } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type DatePickerCode, DatePickerCodes, LpiDatePickerSelection } from '../constants';
import { useUnifiedLPIUIState, visitAtom } from '../state';
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics';
import { useDatePickerOptions } from './useDatePickerOptions';

/** The newest choice that was reported. The button may stand in two places. */
const reportedAtom = ownedAtom<DatePickerCode | null>(visitAtom, null);

/** Shows the period, and opens the choice of another. */
export function DatePickerButton() {
  const { selectedDateInterval, lastSelectedDateRange, setShowDateSelectorModal } =
    useUnifiedLPIUIState();
  const { trackDatePickerClick, trackDatePickerSelection } = useUnifiedLPIAnalytics();
  const label = useDatePickerOptions().find(({ code }) => code === selectedDateInterval);

  const store = useStore();
  const report = useEffectEvent(() => {
    if (selectedDateInterval === DatePickerCodes.Custom) return;
    if (selectedDateInterval === store.get(reportedAtom)) return;
    store.set(reportedAtom, selectedDateInterval);
    const { startDate, endDate } = lastSelectedDateRange;
    trackDatePickerSelection({
      selection: datePickerCodeToSelection(selectedDateInterval),
      ...(selectedDateInterval === DatePickerCodes.Selected && {
        customStartDate: startDate ?? undefined,
        customEndDate: endDate ?? undefined,
      }),
    });
  });
  const seen = useRef(selectedDateInterval);
  useEffect(() => {
    if (seen.current === selectedDateInterval) return;
    seen.current = selectedDateInterval;
    report();
  }, [selectedDateInterval]);

  const press = () => {
    trackDatePickerClick();
    setShowDateSelectorModal(true);
  };

  return (
    <Button type="secondary" small onPress={press}>
      <Button.Text typography="body/xs">{label?.description}</Button.Text>
      <Button.Icon width={24} height={24}>
        <ChevronDownSmallOutline />
      </Button.Icon>
    </Button>
  );
}

const selections: Partial<Record<string, LpiDatePickerSelection>> = {
  [DatePickerCodes.Past7Days]: LpiDatePickerSelection.Past7Days,
  [DatePickerCodes.Past30Days]: LpiDatePickerSelection.Past30Days,
  [DatePickerCodes.Past60Days]: LpiDatePickerSelection.Past60Days,
  [DatePickerCodes.Past180Days]: LpiDatePickerSelection.Past180Days,
  [DatePickerCodes.Custom]: LpiDatePickerSelection.Custom,
  [DatePickerCodes.Selected]: LpiDatePickerSelection.Custom,
} satisfies Record<DatePickerCode, LpiDatePickerSelection>;

/** How a period is reported. */
const datePickerCodeToSelection = (code: string) =>
  selections[code] ?? LpiDatePickerSelection.Past30Days;
