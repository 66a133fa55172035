import { getRewardTitle } from '@vd/features/more/getRewardTitle';
import { RewardCode } from '@vd/features/rewards/RewardCode';
import { REWARD_TIER_ICON_MAP } from '@vd/features/rewards/rewardTiers';
import { useRewardStyles } from '@vd/features/rewards/styles';
import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

/** Where the agent stands in the rewards programme. Its room is kept while nobody knows. */
export const RewardTier = observer(() => {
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
