import { lazyScreen } from '@core/navigation';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { OutageNotice } from '@vd/domain/home/OutageNotice';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { RefreshControl, ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AutomationInfo } from '../home/AutomationInfo';
import { fetchHome } from '../home/fetchHome';
import { HomeHeader } from '../home/HomeHeader';
import { HomePlaceholder } from '../home/HomePlaceholder';
import { Tasks } from '../home/Tasks';
import { useHomeVisits } from '../home/useHomeVisits';

// Most of them lie below what shows first.
const HomeWidgets = lazyScreen(
  async () => (await import('../home/HomeWidgets')).HomeWidgets,
  <HomePlaceholder />,
);

/** The first thing that an agent sees: how things stand, and what needs doing today. */
export const HomeScreen = observer(() => {
  const store = useStore();
  const { dashboard } = store;
  const { home } = useTheme();
  const isSettled = useHomeVisits();

  // The link that started the app waits for this.
  useEffect(() => {
    dashboard.isDashboardMounted = true;
    return () => {
      dashboard.isDashboardMounted = false;
    };
  }, [dashboard]);

  return (
    <SafeAreaView style={home.container} edges={['top']}>
      <AutomationInfo />
      <ScrollView
        refreshControl={
          <RefreshControl
            refreshing={dashboard.isRefreshing}
            onRefresh={() => fetchHome(store, true)}
          />
        }
        contentContainerStyle={home.contentContainer}
      >
        <HomeHeader />
        <OutageNotice style={home.notice} />
        <Tasks isSettled={isSettled} />
        <HomeWidgets />
      </ScrollView>
    </SafeAreaView>
  );
});
