import type { ValueOf } from '@vd/base/constants/ValueOf';

export const RewardCode = {
  Elite: 'ELITE',
  Silver: 'SILVER',
  Gold: 'GOLD',
  Platinum: 'PLATINUM',
  Titanium: 'TITANIUM',
  Solitaire: 'SOLITAIRE',
  Black: 'BLACK',
} as const;
export type RewardCode = ValueOf<typeof RewardCode>;
