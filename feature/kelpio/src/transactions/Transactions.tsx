import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { KelpioDataState } from '../data-state';
import { ProjectsPagination } from '../projects/ProjectsPagination';
import type { Transaction } from '../services';
import { isLandedProjectAtom } from '../state';
import { TransactionItem } from './TransactionItem';

const PER_PAGE = 10;

interface Props {
  /** All that have come so far. */
  data: Transaction[];
  isLoading: boolean;
  error?: unknown;
  onFetchMore: () => void;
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
  const isLanded = useAtomValue(isLandedProjectAtom);
  const [page, setPage] = useState(1);
  const totalPages = Math.ceil(data.length / PER_PAGE);
  const turn = (next: number) => {
    setPage(next);
    onPageChange();
    if (next === totalPages) onFetchMore();
  };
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
