import type { RewardCode } from '@vd/features/rewards/RewardCode';
import { getIsHighestTier } from '@vd/features/rewards/rewardTiers';
import { numberWithCommas } from '@vd/shell/utilities/numbers';
import { capitalizeFirstLetter, type FormatMessage } from '@vd/shell/utilities/text';

/** The agent's tier, and the points on the way to the next one, if there is one. */
export const getRewardTitle = (formatMessage: FormatMessage, code: RewardCode, points = 0) =>
  formatMessage(
    {
      id: getIsHighestTier(code)
        ? 'allyloop_rewards.row_title_no_points'
        : 'allyloop_rewards.row_title',
    },
    { tier: capitalizeFirstLetter(code.toLowerCase()), points: numberWithCommas(points) },
  );
