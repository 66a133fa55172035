import { lazyScreen } from '@core/navigation';
import { Avatar } from '@tessel/avatar';
import { NOOP } from '@vd/base/constants/defaults';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { ACCOUNT_SETTINGS, NOTIFICATION_CENTER } from '@vd/base/navigation/routes';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useAgentSummary } from '@vd/domain/account/useAgentSummary';
import { NotificationAnalyticsActions } from '@vd/domain/analytics/NotificationAnalyticsActions';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useStore } from '@vd/domain/useStore';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { CreditCard } from './CreditCard';
import { NotificationDashIcon } from './NotificationDashIcon';

/** Its place is kept while its code loads. */
const NotificationCenterTooltip = lazyScreen(
  async () => (await import('./NotificationCenterTooltip')).NotificationCenterTooltip,
  <View style={{ height: 87 }} />,
);

const greeting = (hour: number) => {
  if (hour < 12) return 'home.good_morning';
  return hour < 18 ? 'home.good_afternoon' : 'home.good_evening';
};

/** Greets the agent, leads to the notifications and the account, and says what there is to spend. */
export const HomeHeader = observer(() => {
  const { home } = useTheme();
  const { formatMessage } = useLocalize();
  const { name, photo } = useAgentSummary();
  const { notificationCenterAnalytics } = useAnalytics();
  const { features, appState } = useStore();
  const isTipDue =
    !!features.data.DESKORA_NOTIFICATION_CENTER &&
    !appState.isAutomationMode &&
    !appState.hasNotificationCenterOnboardingShown;

  return (
    <View style={home.header}>
      <View style={home.headerRow}>
        <View style={home.greeting}>
          <Text type="sectionLabel">{formatMessage({ id: greeting(dayjs().hour()) })}</Text>
          <Text type="h1" role="heading" numberOfLines={1}>
            {name}
          </Text>
        </View>
        <NotificationDashIcon
          onPressNotification={() => {
            notificationCenterAnalytics.sendAnalytics(NotificationAnalyticsActions.BellClicked);
            NavigationService.navigate(NOTIFICATION_CENTER);
          }}
        />
        <Touchable
          id="home-account"
          aria-label={formatMessage({ id: 'menu.account' })}
          onPress={() => NavigationService.navigate(ACCOUNT_SETTINGS)}
        >
          <Avatar size="sm" src={photo} />
        </Touchable>
      </View>
      {isTipDue && <NotificationCenterTooltip onClose={NOOP} />}
      <CreditCard />
    </View>
  );
});
