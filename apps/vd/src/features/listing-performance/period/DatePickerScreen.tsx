import { DatePickerCodes } from '@core/services/agent-insights/performanceCodes';
import { useNavigation } from '@react-navigation/native';
import { Calendar } from '@tessel/calendar';
import { Header } from '@tessel/header';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { lpiRequestFormatType } from '@vd/domain/listing/performance/performanceCodes';
import { useStore } from '@vd/domain/useStore';
import { BottomShelf } from '@vd/kit/BottomShelf';
import { useListingPerformanceStyles } from '@vd/kit/headers/listingPerformanceStyles';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const dateOf = (day?: string) => (day ? dayjs(day).toDate() : undefined);
const dayOf = (date?: Date) => date && dayjs(date).format(lpiRequestFormatType);

/** Lets the agent pick the first and the last day of a period. */
export const DatePickerScreen = observer(() => {
  const store = useStore().listingPerformanceInsightsService;
  const { goBack } = useNavigation();
  const { formatMessage } = useLocalize();
  const { periodPicker: styles } = useListingPerformanceStyles();
  const { top, bottom } = useSafeAreaInsets();
  const { startDate, endDate } = store.data.dateRange;
  const [dates, setDates] = useState([dateOf(startDate), dateOf(endDate)]);
  const [first, last] = dates.map(dayOf);

  const confirm = () => {
    store.setLastSelectedDateRange(first, last);
    store.setSelectedDateInterval(DatePickerCodes.Selected);
    goBack();
  };

  return (
    <View style={styles.container}>
      <Header title={formatMessage({ id: 'datepicker.header' })} top={top} onLeave={goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <Calendar
          standalone
          dateRange
          selectedDates={dates}
          onDatesChange={setDates}
          maxDate={new Date()}
        />
      </ScrollView>
      <BottomShelf
        id="date-picker"
        primaryLabel={formatMessage({ id: 'datepicker.confirm' })}
        isPrimaryDisabled={!first || !last}
        onPressPrimary={confirm}
        style={{ paddingBottom: 16 + bottom }}
      />
    </View>
  );
});
