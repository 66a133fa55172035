import {
  type DatePickerCode,
  DatePickerCodes,
} from '@core/services/agent-insights/performanceCodes';
import { RadioGroup } from '@tessel/selection';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { DATE_PICKER } from '@vd/base/navigation/routes';
import { useStore } from '@vd/domain/useStore';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useDatePickerOptions } from './useDatePickerOptions';
import { usePeriodEvents } from './usePeriodEvents';

/** The periods to choose from. */
export const DatePickerModal = observer(() => {
  const store = useStore().listingPerformanceInsightsService;
  const { data, setLastSelectedDateRange, setSelectedDateInterval, show } = store;
  const { selectedDateInterval: code } = data;
  const { formatMessage } = useLocalize();
  const { tellFailure } = useOutcomes();
  const { sendSelection } = usePeriodEvents();
  const options = useDatePickerOptions();
  const close = () => show({ showDateSelectorModal: false });

  // The period alone counts: the dates of a new one are there a moment before it is chosen.
  useEffect(() => {
    if (code !== DatePickerCodes.Selected) setLastSelectedDateRange();
  }, [code, setLastSelectedDateRange]);

  const choose = (chosen: DatePickerCode) => {
    close();
    if (chosen !== DatePickerCodes.Custom) {
      setSelectedDateInterval(chosen);
      return;
    }
    try {
      NavigationService.navigate(DATE_PICKER, {});
    } catch {
      tellFailure();
    }
    sendSelection(chosen, '');
  };

  return (
    <BottomModalView
      title={formatMessage({ id: 'listing_performance.date_range' })}
      isVisible={data.showDateSelectorModal}
      onClosePress={close}
      onDismiss={close}
    >
      <RadioGroup value={code} onValueChange={choose}>
        {options.map((option) => (
          <RadioGroup.Radio key={option.code} value={option.code}>
            <RadioGroup.Radio.Label>{option.description}</RadioGroup.Radio.Label>
          </RadioGroup.Radio>
        ))}
      </RadioGroup>
    </BottomModalView>
  );
});
DatePickerModal.displayName = 'DatePickerModal';
