import dayjs from 'dayjs';

/** Fractions may come as texts. */
export type Amount = number | string;

/** Credits that were bought together and run out together. */
export interface Purchase {
  purchaseId: number;
  balance: Amount;
  expiryDate?: { date?: string };
  daysLeft?: Amount;
}

/** What the services say of one kind of credits. The purchase that runs out first comes first. */
interface Credits {
  isCreditsExpiring?: boolean;
  isLowCredits?: boolean;
  expiringPurchases?: Purchase[];
}

export type AdCredits = Credits & { totalCredits?: Amount };
export type CrestCredits = Credits & { balanceCredit?: Amount };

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

/** The credits left of all purchases that run out together with the first; 0 where one does not say when. */
export function getPurschaseBalance(purchases: Purchase[] = []) {
  const dates = purchases.map(({ expiryDate }) => expiryDate?.date);
  if (!dates.every(Boolean)) return 0;
  return purchases
    .filter((_, index) => dates[index] === dates[0])
    .reduce((sum, { balance }) => sum + Number(balance), 0);
}

/** 0 on the day itself. */
const daysUntil = (date?: string) => dayjs(date).endOf('day').diff(dayjs().startOf('day'), 'day');

const walletOf = (
  { isCreditsExpiring, isLowCredits, expiringPurchases: [nearest] = [] }: Credits,
  amount: Amount | undefined,
  read: (nearest: Purchase) => { creditsLeft: number; daysLeft: number },
): Wallet => {
  const left = nearest && read(nearest);
  return {
    amount: Number(amount) || 0,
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
    daysLeft: daysUntil(expiryDate?.date),
  }));

export const crestWalletOf = (credits: CrestCredits) =>
  walletOf(credits, credits.balanceCredit, ({ balance, daysLeft = 0 }) => ({
    creditsLeft: Number(balance),
    daysLeft: Number(daysLeft),
  }));
