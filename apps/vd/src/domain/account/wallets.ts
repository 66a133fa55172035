import dayjs from 'dayjs';

/** Credits that were bought together and run out together. */
export interface Purchase {
  purchaseId: number;
  balance: number;
  expiryDate: { date: string };
  daysLeft?: number;
}

/** What the services say of one kind of credits. The purchase that runs out first comes first. */
interface Credits {
  isCreditsExpiring?: boolean;
  isLowCredits?: boolean;
  expiringPurchases?: Purchase[];
}

export type AdCredits = Credits & { totalCredits?: number };
export type CrestCredits = Credits & { balanceCredit?: number };

export interface Wallet {
  amount: number;
  isExpiring?: boolean;
  isLowCredits?: boolean;
  nearestExpiringPackage?: {
    creditsLeft: number;
    daysLeft: number;
    packageId: number;
    notificationPeriod: number;
  };
}

/** The credits left of all purchases that run out together with the first. */
export const getPurschaseBalance = (purchases: Purchase[] = []) =>
  purchases
    .filter(({ expiryDate }) => expiryDate.date === purchases[0]?.expiryDate.date)
    .reduce((sum, { balance }) => sum + balance, 0);

/** 0 on the day itself. */
const daysUntil = (date: string) => dayjs(date).endOf('day').diff(dayjs().startOf('day'), 'day');

const walletOf = (
  { isCreditsExpiring, isLowCredits, expiringPurchases: [nearest] = [] }: Credits,
  amount: number | undefined,
  read: (nearest: Purchase) => { creditsLeft: number; daysLeft: number },
): Wallet => {
  const left = nearest && read(nearest);
  return {
    amount: amount || 0,
    isExpiring: isCreditsExpiring,
    isLowCredits,
    nearestExpiringPackage: left && {
      ...left,
      packageId: nearest.purchaseId,
      notificationPeriod: left.daysLeft,
    },
  };
};

export const adWalletOf = (credits: AdCredits) =>
  walletOf(credits, credits.totalCredits, ({ expiryDate }) => ({
    creditsLeft: getPurschaseBalance(credits.expiringPurchases),
    daysLeft: daysUntil(expiryDate.date),
  }));

export const crestWalletOf = (credits: CrestCredits) =>
  walletOf(credits, credits.balanceCredit, ({ balance, daysLeft = 0 }) => ({
    creditsLeft: balance,
    daysLeft,
  }));
