import { Avatar } from '@tessel/avatar';
import { useAgentSummary } from '@vd/features/more/useAgentSummary';
import { NotificationDashIcon } from '@vd/kit/notification-dash-icon';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { ACCOUNT_SETTINGS, NOTIFICATION_CENTER } from '@vd/shell/constants/routes';
import { NotificationAnalyticsActions, useAnalytics } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { useTheme } from '@vd/shell/theme';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { RewardTier } from './RewardTier';
import { Rooftops } from './Rooftops';

const greeting = (hour: number) => {
  if (hour < 12) return 'home.good_morning';
  return hour < 18 ? 'home.good_afternoon' : 'home.good_evening';
};

/** Greets the agent, and leads to the notifications and the account. */
export const HomeHeader = observer(() => {
  const { home } = useTheme();
  const { formatMessage } = useLocalize();
  const { name, photo } = useAgentSummary();
  const { notificationCenterAnalytics } = useAnalytics();

  return (
    <View style={home.header}>
      <Rooftops />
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
      <RewardTier />
    </View>
  );
});
