import { Config } from '@core/env';
import { PROFILE_VIEW_REWARDS } from '@vd/features/rewards/events';
import { AVAILABLE_REWARD_TIERS, REWARD_TIER_ICON_MAP } from '@vd/features/rewards/rewardTiers';
import { ALLYLOOP_REWARDS } from '@vd/features/rewards/routes';
import { useRewardStyles } from '@vd/features/rewards/styles';
import { ItemMenu } from '@vd/kit/item-menu';
import { useAnalytics } from '@vd/shell/analytics';
import { Countries } from '@vd/shell/constants/markets';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { getRewardTitle } from './getRewardTitle';
import type { MenuNavigation } from './MenuNavigation';

/** The agent's tier and points, which lead to the rewards. The caller observes the stores. */
export function useRewardsRow(navigation: MenuNavigation) {
  const { id, tier, rewardPoint } = useStore().profile.rewardsData;
  const { allyloopRewards } = useRewardStyles();
  const { profileActionsAnalytics } = useAnalytics();
  const { formatMessage } = useLocalize();

  const code = AVAILABLE_REWARD_TIERS.find((available) => available === tier?.code);
  if (!id || !code || Config.COUNTRY !== Countries.Th) return null;

  const openRewards = () => {
    profileActionsAnalytics.sendAnalytics(PROFILE_VIEW_REWARDS);
    navigation.navigate(ALLYLOOP_REWARDS);
  };

  return (
    <ItemMenu
      id="more-ad-credit-consumption"
      iconName={REWARD_TIER_ICON_MAP[code]}
      iconStyle={allyloopRewards[code].rowIcon}
      title={getRewardTitle(formatMessage, code, rewardPoint)}
      onPress={openRewards}
      showNextIndicator
    />
  );
}
