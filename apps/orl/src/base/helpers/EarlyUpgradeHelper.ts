import { DateFormatter, type GivenDate } from './DateFormatter';

interface Package {
  statusBreakdown?: { provisioned?: unknown[] | null; available?: unknown[] | null } | null;
}

const countOf = (list?: unknown[] | null) => list?.length ?? 0;

/** Packages that an agent has extended before they ended. */
export const EarlyUpgradeHelper = {
  getIsPackageExpiryDateEnded: (date?: GivenDate | null) => DateFormatter.remainingDays(date) < 0,
  getIsPackageExpiryInThreeWeeks: (date?: GivenDate | null) =>
    DateFormatter.remainingDays(date) <= 21,

  getIsEarlyUpgrade: (packages?: Package[] | null) =>
    !!packages?.some(
      ({ statusBreakdown }) =>
        countOf(statusBreakdown?.provisioned) > 1 || countOf(statusBreakdown?.available) > 1,
    ),

  getIsDisplayAvailableBreakdown: (packages?: Package[] | null) =>
    !!packages?.some(({ statusBreakdown }) => countOf(statusBreakdown?.available) > 0),
};
