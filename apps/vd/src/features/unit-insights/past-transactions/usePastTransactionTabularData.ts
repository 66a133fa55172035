import { getMonthNames } from '@core/i18n';
import { formatNumber } from '@core/i18n/format';
import { formatPrice } from '@vd/base/utilities/numbers';
import { useStore } from '@vd/domain/useStore';
import dayjs from 'dayjs';
import { useMemo } from 'react';
import { IntentType } from '../store/chartCodes';
import type { Transaction } from '../store/records';
import { PropertyTypeGroup } from '../store/transactionCodes';
import { unitInsightsDataOf } from '../store/UnitInsightsData';
import type { TransactionColumn } from './transactionColumns';

/** The texts of one transaction, by the columns that show them. */
export type TransactionRow = Partial<Record<TransactionColumn['key'] | 'psf', string>>;

const missing = 'N/A';
const psfText = (psf?: number) => (psf ? `${formatPrice(psf)} psf` : missing);

function unitText({ storey, floor, stack }: Transaction, group?: string) {
  if (group === PropertyTypeGroup.Hdb) return storey ?? missing;
  return group === PropertyTypeGroup.Condo && floor && stack ? `#${floor}-${stack}` : missing;
}

function projectRowOf(sale: Transaction, price: string, isRental: boolean, group?: string) {
  const size = sale.areaSqft ? `${formatNumber(sale.areaSqft)} sqft` : missing;
  const row: TransactionRow = { size, price, psf: psfText(sale.psf) };
  if (isRental) return row;
  row.block = sale.buildingNumber ?? missing;
  if (group !== PropertyTypeGroup.Landed) row.unit = unitText(sale, group);
  return row;
}

/** The rows of both tables by month, in the order of the transactions. For observing components. */
export function usePastTransactionTabularData(intent: IntentType = IntentType.Sale) {
  const app = useStore();
  const { haldenData, haldenRentalData, projectDetails } = unitInsightsDataOf(app);
  const { locale } = app.appState;
  const isRental = intent !== IntentType.Sale;
  const group = projectDetails?.property_type_group;
  const transactions = isRental
    ? haldenRentalData?.rentalTransactionsSG?.edges
    : haldenData?.salesTransactionsSG?.edges;

  return useMemo(() => {
    const monthNames = getMonthNames(locale, 'short');
    const projectInsightsData = new Map<string, TransactionRow[]>();
    const unitInsightsData = new Map<string, TransactionRow[]>();
    for (const { node } of transactions ?? []) {
      const day = dayjs(node.contractDate);
      const month = `${monthNames[day.month()]} ${day.year()}`;
      const price = formatPrice(node.transactedPrice) || missing;
      const psf = psfText(isRental ? node.psfMin : node.psf);
      const add = (months: Map<string, TransactionRow[]>, row: TransactionRow) =>
        months.set(month, [...(months.get(month) ?? []), row]);
      add(projectInsightsData, projectRowOf(node, price, isRental, group));
      add(unitInsightsData, { saleDate: month, price, psf });
    }
    return { projectInsightsData, unitInsightsData };
  }, [locale, transactions, isRental, group]);
}
