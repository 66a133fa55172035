import { EarlyUpgradeHelper } from '@orl/base/helpers/EarlyUpgradeHelper';
import type { Conversion } from '@orl/domain/contract/Inventory';
import { conversionTotal } from './conversionTotal';
import { allocatedTitle } from './sectionTitles';

const sections = [
  { title: 'Featured Credit Conversion (1 FC = 6 AC)', kind: 'credit', column: 'feature' },
  { title: 'Listing Credit Conversion (1 LC = 2 AC)', kind: 'listing', column: 'listing' },
] as const;

/** How listing and featured credits became ad credits, by the dates on which they end. */
export function massageInventoryConversionData(given?: Conversion[] | null) {
  const conversions = given ?? [];
  const items = conversions.flatMap(({ type, fromType, statusBreakdown }) =>
    (statusBreakdown?.provisioned ?? []).flatMap((balance) =>
      balance?.expiryDate
        ? {
            ...balance,
            type,
            fromType,
            key: `${balance.expiryDate}_${balance.summaryType?.code ?? 0}`,
          }
        : [],
    ),
  );
  const keys = [...new Set(items.map(({ key }) => key))].sort().reverse();

  const rowsOf = ({ kind, column }: (typeof sections)[number]) =>
    keys.flatMap((key) => {
      const group = items.filter((item) => item.key === key);
      const source = group.find(({ type, fromType }) => type === kind && fromType === null);
      const result = group.find(({ type, fromType }) => type === 'adcredit' && fromType === kind);
      const named = source ?? result;
      if (!named) return [];
      const isExpired = EarlyUpgradeHelper.getIsPackageExpiryDateEnded(named.expiryDate);
      return {
        text: allocatedTitle({ ...named, isEnded: isExpired, isSummarized: true }),
        listing: 0,
        feature: 0,
        adcredit: result?.total ?? 0,
        [column]: source?.total ?? 0,
        isExpired,
      };
    });

  return {
    total: {
      listing: conversionTotal(conversions, 'listing'),
      adcredit:
        conversionTotal(conversions, 'adcredit', 'credit') +
        conversionTotal(conversions, 'adcredit', 'listing'),
      feature: conversionTotal(conversions, 'credit'),
    },
    sections: sections
      .map((section) => ({ title: section.title, rows: rowsOf(section) }))
      .filter(({ rows }) => rows.length > 0),
  };
}

export type ConversionSnapshot = ReturnType<typeof massageInventoryConversionData>;
