import { Avatar } from '@tessel/avatar';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { ACCOUNT_SETTINGS, NOTIFICATION_CENTER } from '@vd/base/navigation/routes';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { getRewardTitle } from '@vd/domain/account/rewards/getRewardTitle';
import { RewardCode } from '@vd/domain/account/rewards/RewardCode';
import { REWARD_TIER_ICON_MAP } from '@vd/domain/account/rewards/rewardTiers';
import { useRewardStyles } from '@vd/domain/account/rewards/styles';
import { useAgentSummary } from '@vd/domain/account/useAgentSummary';
import { NotificationAnalyticsActions } from '@vd/domain/analytics/NotificationAnalyticsActions';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useStore } from '@vd/domain/useStore';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { NotificationDashIcon } from './NotificationDashIcon';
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

/** Where the agent stands in the rewards programme. Its room is kept while nobody knows. */
const RewardTier = observer(() => {
  const { tier, rewardPoint } = useStore().profile.rewardsData;
  const { home } = useTheme();
  const { allyloopRewards } = useRewardStyles();
  const { formatMessage } = useLocalize();
  const code = Object.values(RewardCode).find((known) => known === tier?.code);
  const icon = code && REWARD_TIER_ICON_MAP[code];
  return (
    <View style={home.tier}>
      {icon && (
        <>
          <IconDeskora name={icon} size={16} color={allyloopRewards[code].rowIcon.color} />
          <Text type="bodyRegular3">{getRewardTitle(formatMessage, code, rewardPoint)}</Text>
        </>
      )}
    </View>
  );
});
