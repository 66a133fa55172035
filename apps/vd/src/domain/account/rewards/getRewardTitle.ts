import { numberWithCommas } from '@vd/base/utilities/numbers';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import { capitalizeFirstLetter } from '@vd/base/utilities/text/letterCase';
import type { RewardCode } from './RewardCode';
import { getIsHighestTier } from './rewardTiers';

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
