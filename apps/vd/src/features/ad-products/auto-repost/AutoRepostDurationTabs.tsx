import type { ManagedListing, SelectedSchedules, Weekday } from '@vd/features/listings/model';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import type { ConfigType } from 'dayjs';
import { ADPRODUCT_ADD_TIME } from '../events';
import { SlidingTabs } from '../SlidingTabs';
import { CustomDuration } from './CustomDuration';
import { PartialDuration } from './PartialDuration';
import { AutoRepostTabsConfig, type DurationMap, getIsTabsUiAvailable } from './schedules';
import { useAutoRepostEvents } from './useAutoRepostEvents';

interface Props {
  listing: ManagedListing;
  duration?: DurationMap;
  tabIndex: number;
  setTabIndex: (index: number) => void;
  selectedSchedules: SelectedSchedules;
  onScheduleCrossPress: (weekday: Weekday, time: ConfigType) => void;
  /** The agent wants to add a time to the weekday. */
  setActiveWeekday: (weekday: Weekday) => void;
}

/** Everything that makes up a plan; in Thailand by one of three tabs. */
export function AutoRepostDurationTabs({
  listing,
  duration,
  tabIndex,
  setTabIndex,
  selectedSchedules,
  onScheduleCrossPress,
  setActiveWeekday,
}: Props) {
  const { adProducts } = useStore();
  const { formatMessage } = useLocalize();
  const sendEvent = useAutoRepostEvents(listing);
  const period = duration?.[tabIndex];

  const openPeriod = () => {
    adProducts.isDurationPickerVisible = true;
  };
  const custom = (
    <CustomDuration
      schedules={selectedSchedules}
      duration={period}
      onScheduleCrossPress={onScheduleCrossPress}
      onAddSchedulePress={(day) => {
        sendEvent(ADPRODUCT_ADD_TIME, { day });
        setActiveWeekday(day);
      }}
      onAddDatePress={openPeriod}
    />
  );
  if (!getIsTabsUiAvailable()) return custom;

  return (
    <SlidingTabs
      tabs={AutoRepostTabsConfig(formatMessage).map((tab, index) => ({
        ...tab,
        render: () =>
          index === 0 ? (
            custom
          ) : (
            <PartialDuration onAddPress={openPeriod} endDuration={period?.end} />
          ),
      }))}
      selected={tabIndex}
      onSelect={setTabIndex}
    />
  );
}
