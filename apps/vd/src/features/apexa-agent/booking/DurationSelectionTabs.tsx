import { BookingDuration } from '@vd/domain/placements/placementKeys';
import { ScrollableTabs } from '@vd/kit/scrollable-tabs/ScrollableTabs';
import { ScrollView } from 'react-native';
import { TabContent, type TabContentProps } from './TabContent';

const tabs = [
  { key: BookingDuration.ThirtyDays, title: '30 Days' },
  { key: BookingDuration.NinetyDays, title: '90 Days' },
  { key: BookingDuration.HundredEightyDays, title: '180 Days' },
];

interface Props extends TabContentProps {
  onChange: (duration: BookingDuration) => void;
}

/** Lets the agent choose for how long. */
export const DurationSelectionTabs = ({ duration, onChange, ...details }: Props) => (
  <ScrollableTabs
    index={tabs.findIndex(({ key }) => key === duration)}
    routes={tabs}
    onIndexChanged={(index) => onChange(tabs[index]?.key ?? duration)}
    isSearchVisible={false}
    renderScene={({ route }) => (
      <ScrollView contentContainerStyle={{ padding: 16 }}>
        <TabContent
          {...details}
          duration={tabs.find(({ key }) => key === route.key)?.key ?? duration}
        />
      </ScrollView>
    )}
  />
);
