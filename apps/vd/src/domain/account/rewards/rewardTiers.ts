import { Config } from '@core/env';
import { type IconName, Icons } from '@vd/base/constants/Icons';
import { Countries, ofMarket } from '@vd/base/constants/markets';
import { RewardCode } from './RewardCode';

const { StarRank, DiamondRank } = Icons;
const { Elite, Silver, Gold, Platinum, Titanium, Solitaire, Black } = RewardCode;

type TierIcons = Partial<Record<RewardCode, IconName>>;

const sixTiers: TierIcons = {
  [Elite]: StarRank,
  [Silver]: StarRank,
  [Gold]: StarRank,
  [Platinum]: DiamondRank,
  [Titanium]: DiamondRank,
  [Solitaire]: DiamondRank,
};

export const REWARD_TIER_ICON_MAP = ofMarket<TierIcons>({
  sg: sixTiers,
  my: sixTiers,
  th: {
    [Elite]: StarRank,
    [Gold]: DiamondRank,
    [Platinum]: DiamondRank,
    [Black]: DiamondRank,
  },
});

export const HIGHEST_TIER = ofMarket<RewardCode>({ sg: Solitaire, my: Solitaire, th: Black });

const allButBlack = [Elite, Silver, Gold, Platinum, Titanium, Solitaire];

/** The tiers whose agents are offered their rewards in the menu. */
export const AVAILABLE_REWARD_TIERS = ofMarket<readonly RewardCode[]>({
  sg: allButBlack,
  my: allButBlack,
  th: [],
});

export const getIsHighestTier = (tier: string) => tier === HIGHEST_TIER;

/** The first tier has no rewards of its own in Thailand. */
export const getIsRewardsVisible = (tier: string) =>
  !(Config.COUNTRY === Countries.Th && tier === Elite);

export const REWARD_TIER_DESCRIPTION_MAP: Record<RewardCode, string> = {
  [Elite]: 'allyloop_rewards.description_elite',
  [Silver]: 'allyloop_rewards.description_silver',
  [Gold]: 'allyloop_rewards.description_gold',
  [Platinum]: 'allyloop_rewards.description_platinum',
  [Titanium]: 'allyloop_rewards.description_titanium',
  [Solitaire]: 'allyloop_rewards.description_solitaire',
  [Black]: 'allyloop_rewards.description_black',
};
