/*
 * Cuts the sales that have come into pages of the screen and turns them without asking the
 * service, until the last page is reached. The page number lives here, while the rows and the
 * asking for more belong to the parent. Rows are only added at the end during one search, so an
 * open page keeps its place; for another search the parent gives a new key, and the component
 * starts again at page 1. Each row is drawn by the card component below.
 */
import { formatDay } from '@core/i18n/format';
import { Divider } from '@tessel/divider';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KelpioDataState } from '../data-state/KelpioDataState';
import { Facts } from '../Facts';
import { toTitleCase } from '../formatting';
import { ProjectsPagination } from '../projects/ProjectsPagination';
import type { Transaction } from '../services/answers';
import { isLandedProjectAtom } from '../state';
import { useFormatters } from '../useFormatters';
import { usePropertyTypeTexts } from '../usePropertyTypeTexts';
import { useTexts } from '../useTexts';

/**
 * Rows on one page of the screen, whatever number an answer of the service holds.
 */
const PER_PAGE = 10;

interface Props {
  /** All that have come so far. */
  data: Transaction[];
  isLoading: boolean;
  error?: unknown;
  /**
   * May be called when nothing more is to be had: fetchMore in useTransactions returns at once
   * without a next page or while loading.
   */
  onFetchMore: () => void;
  /**
   * Lets the parent scroll back to the top of the list.
   */
  onPageChange: () => void;
  onRetry: () => void;
}

/** Turns the pages of what has come, and asks for more on the last of them. */
export function Transactions({
  data,
  isLoading,
  error,
  onFetchMore,
  onPageChange,
  onRetry,
}: Props) {
  // Read once here and handed to each row, since all rows belong to the same project.
  const isLanded = useAtomValue(isLandedProjectAtom);
  const [page, setPage] = useState(1);
  // 25 sales make 3 pages, the last of them with sales 21 to 25.
  const totalPages = Math.ceil(data.length / PER_PAGE);
  const turn = (next: number) => {
    setPage(next);
    onPageChange();
    // With 25 sales, turning to page 3 asks for more. If 20 come, there are 5 pages, and page 3
    // fills up with sales 21 to 30 while the agent stays on it.
    if (next === totalPages) onFetchMore();
  };
  // No rows means no pages, and a single page needs no pagination.
  return (
    <KelpioDataState
      isLoading={isLoading}
      isEmpty={data.length === 0}
      error={error}
      onRetry={onRetry}
    >
      {data.slice((page - 1) * PER_PAGE, page * PER_PAGE).map((item) => (
        <TransactionItem key={item.id} item={item} isLanded={isLanded} />
      ))}
      {totalPages > 1 && (
        <ProjectsPagination currentPage={page} totalPages={totalPages} onPageChange={turn} />
      )}
    </KelpioDataState>
  );
}

interface TransactionItemProps {
  item: Transaction;
  /** What counts for land of one's own differs from what counts for a unit. */
  isLanded: boolean;
}

/** One recorded sale. */
function TransactionItem({ item, isLanded }: TransactionItemProps) {
  const { spacing } = useTessel();
  const t = useTexts();
  const { formatArea, formatCurrency } = useFormatters();
  const { contractDate, transactedPrice, psf, floorAreaSqft, landAreaSqft, myNoStorey } = item;
  // Called with an empty list when the type is missing, because hooks may not be skipped.
  const type = usePropertyTypeTexts(item.propertyTypeEnum ? [item.propertyTypeEnum] : []);
  // Stays empty when the sale has no bedrooms recorded, and then drops out of the facts.
  const rooms = item.bedrooms && t('table.bedrooms', { count: Number(item.bedrooms) });
  // The crop stands in for the property type where there is one. Storeys and tenure are told only
  // for landed property.
  const facts = isLanded
    ? [
        toTitleCase(item.cropType ?? '') || type, // farmland is told apart by its crops
        landAreaSqft && t('table.card.land', { area: formatArea(landAreaSqft) }),
        floorAreaSqft && t('table.card.builtUp', { area: formatArea(floorAreaSqft) }),
        rooms,
        myNoStorey && t('table.storeys', { count: myNoStorey }),
        toTitleCase(item.tenureType ?? ''),
      ]
    : [type, floorAreaSqft && formatArea(floorAreaSqft), rooms];
  // Address and date share a line, with the prices beneath. A missing address leaves an empty
  // text, which still keeps the date at the far edge.
  return (
    <View>
      <View style={{ gap: spacing('x2'), padding: spacing('x4') }}>
        <View style={[styles.header, { gap: spacing('x3') }]}>
          <Text typography="body/s" style={styles.address}>
            {toTitleCase(item.address ?? '')}
          </Text>
          {contractDate && (
            <Text typography="body/xs" color="text/active/secondary">
              {formatDay(contractDate)}
            </Text>
          )}
        </View>
        <View style={[styles.prices, { columnGap: spacing('x2') }]}>
          {transactedPrice != null && (
            <Text typography="label/m">{formatCurrency(transactedPrice)}</Text>
          )}
          {psf != null && (
            <Text typography="body/xs" color="text/active/secondary">
              {t('table.card.psf', { price: formatCurrency(psf) })}
            </Text>
          )}
        </View>
        <Facts facts={facts.map((fact) => fact || undefined)} />
      </View>
      <Divider />
    </View>
  );
}

/**
 * Prices of different text sizes sit on one baseline.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  address: { flex: 1 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
});
