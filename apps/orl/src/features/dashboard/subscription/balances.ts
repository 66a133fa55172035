import { EarlyUpgradeHelper } from '@orl/base/helpers/EarlyUpgradeHelper';
import {
  type Balance,
  type CreditKind,
  type Inventory,
  productsOf,
} from '@orl/domain/contract/Inventory';

type Inventories = Inventory[] | null | undefined;

const ofKind = (inventory: Inventories, kind: CreditKind) =>
  productsOf(inventory)?.find(({ type }) => type === kind);

/** What is left of each kind of credits; nothing where there are no products. */
export function getBalance(inventory: Inventories) {
  if (!productsOf(inventory)) return undefined;
  const left = (kind: CreditKind) => ofKind(inventory, kind)?.statuses?.available ?? undefined;
  return {
    listingBalance: left('listing'),
    adBalance: left('adcredit'),
    featureBalance: left('credit'),
    totavoBalance: left('totavocredit'),
  };
}

const kinds = ['listing', 'adcredit', 'credit', 'totavocredit'] as const;
const byDate = (a: Balance, b: Balance) =>
  (a.expiryDate ?? '') < (b.expiryDate ?? '') ? -1 : Number(a.expiryDate !== b.expiryDate);

/** What is left in each package that has not ended, also where that is nothing. */
export function getSubscribedPackagesData(inventory: Inventories) {
  if (!productsOf(inventory)) return undefined;
  const lists = kinds.map((kind) => ofKind(inventory, kind)?.statusBreakdown?.available ?? []);
  const dates = new Set(lists.flat().map(({ expiryDate }) => expiryDate));
  const [listingPackagesData, adPackagesData, featurePackagesData, totavoPackagesData] = lists.map(
    (list) => {
      const lacking = [...dates].filter((date) => !list.some((it) => it.expiryDate === date));
      const empty = lacking.map((expiryDate) => ({ expiryDate, isCarryOver: false, total: 0 }));
      return [...list, ...empty]
        .filter(({ expiryDate }) => !EarlyUpgradeHelper.getIsPackageExpiryDateEnded(expiryDate))
        .sort(byDate);
    },
  );
  return { listingPackagesData, adPackagesData, featurePackagesData, totavoPackagesData };
}

/** What ends on the same day is one. */
export function joinByDate(packages: Balance[]) {
  const joined = new Map<Balance['expiryDate'], Balance>();
  for (const one of packages) {
    const first = joined.get(one.expiryDate);
    const total = (first?.total ?? 0) + (one.total ?? 0);
    joined.set(one.expiryDate, { ...(first ?? one), total });
  }
  return [...joined.values()];
}

/**
 * The packages to show below a balance: none for a single one. Merged, those that end on the same day
 * are one, and only the first two stay.
 */
export function processSubscribedPackagesData(packages: Balance[] | undefined, isMerged: boolean) {
  if (!packages || packages.length <= 1) return [];
  return isMerged ? joinByDate(packages).slice(0, 2) : packages;
}
