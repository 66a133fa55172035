/*
 * Turns the balances of products into two lists of table rows, allocated and remaining. The inner
 * rowsOf serves both: it flattens the balances, groups them by expiry date and adds up those that
 * share a date and a title. columnsOf fixes the order of the kinds, so the position of a number in
 * data tells which kind it counts.
 */
import { EarlyUpgradeHelper } from '@orl/base/helpers/EarlyUpgradeHelper';
import { t } from '@orl/base/texts/t';
import type { Balance, CreditKind, Product } from '@orl/domain/contract/Inventory';
import type { InventoryRow } from './InventoryRow';
import { allocatedTitle, remainingTitle } from './sectionTitles';

interface Options {
  repricingActivation: boolean;
  isTVPEnabled: boolean;
  /** Whether credits that have ended, or end soon, are marked. */
  isHighlighting: boolean;
}

interface Row extends InventoryRow {
  data: number[];
}

/** What the numbers of the credit table are made of: a row for each expiry date, latest first. */
export function breakdownOf(
  products: Product[],
  { repricingActivation, isTVPEnabled, isHighlighting }: Options,
) {
  const columns = columnsOf(isTVPEnabled);

  function rowsOf(part: 'provisioned' | 'available', titleOf: (balance: Balance) => string) {
    // Each balance takes along the type of its product, which later selects its column.
    const balances = products.flatMap(({ type, statusBreakdown }) =>
      (statusBreakdown?.[part] ?? []).map((balance) => ({ ...balance, type })),
    );
    // Balances without a date share the key '', which sorts first and so comes last after the
    // reversal. The sort compares text.
    const dates = new Set(balances.map(({ expiryDate }) => expiryDate ?? ''));
    return [...dates]
      .sort()
      .reverse()
      .flatMap((date) => {
        // Ended dates are marked with or without repricing; dates within three weeks only without
        // it.
        const highlighted =
          isHighlighting &&
          (EarlyUpgradeHelper.getIsPackageExpiryDateEnded(date) ||
            (!repricingActivation && EarlyUpgradeHelper.getIsPackageExpiryInThreeWeeks(date)));
        const rows = new Map<string, Row>();
        for (const balance of balances) {
          if ((balance.expiryDate ?? '') !== date) continue;
          const title = titleOf(balance);
          const data = rows.get(title)?.data ?? columns.map(() => 0);
          // With the columns listing, adcredit and credit, an adcredit balance of 5 and a credit
          // balance of 3 under one title give [0, 5, 0] and then [0, 5, 3]. A type without a
          // column adds only zeros.
          const added = columns.map((kind) => (kind === balance.type ? (balance.total ?? 0) : 0));
          const sums = data.map((sum, column) => sum + (added[column] ?? 0));
          rows.set(title, { title, data: sums, highlighted });
        }
        return [...rows.values()];
      })
      .filter(({ data }) => !isTVPEnabled || data.some((sum) => sum !== 0));
  }

  const allocated = rowsOf('provisioned', (balance) =>
    allocatedTitle({
      ...balance,
      isEnded: EarlyUpgradeHelper.getIsPackageExpiryDateEnded(balance.expiryDate),
      isSummarized: repricingActivation,
    }),
  );
  // Found by the start of the translated title, so allocatedTitle has to begin with this same
  // text. These rows move behind the others, and both groups keep their date order.
  const isConversion = ({ title }: Row) => title.startsWith(t('credit_conversion'));
  return {
    allocated: [
      ...allocated.filter((row) => !isConversion(row)),
      ...allocated.filter(isConversion),
    ],
    remaining: rowsOf('available', ({ expiryDate }) => remainingTitle(expiryDate ?? '')),
  };
}

/** The kinds of credits that an agent has, in the order of the columns. */
export const columnsOf = (isTVPEnabled: boolean): CreditKind[] =>
  isTVPEnabled ? ['adcredit', 'totavocredit'] : ['listing', 'adcredit', 'credit'];
