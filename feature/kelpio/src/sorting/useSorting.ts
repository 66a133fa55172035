import { useAtomValue, useSetAtom } from 'jotai';
import {
  applyProjectSortActionAtom,
  applyTransactionSortActionAtom,
  selectedProjectSortIdAtom,
  selectedTransactionSortIdAtom,
} from '../state';
import { useTexts } from '../useTexts';
import { ProjectSortId, TransactionSortId } from '../vocabulary/sorting';

const fields: Record<string, string> = { transactions: 'transaction' };
const directions: Record<string, string> = { desc: 'highToLow', asc: 'lowToHigh' };

function useOptions<Id extends string>(ids: Record<string, Id>) {
  const t = useTexts();
  return Object.values(ids).map((id) => {
    const [field = '', direction = ''] = id.split('-');
    const order = t(`table.sort.${directions[direction]}`);
    return { id, label: `${t(`table.sort.${fields[field] ?? field}`)} (${order})` };
  });
}

/** For a `SortControl`. */
export const useProjectSorting = () => ({
  options: useOptions(ProjectSortId),
  selectedId: useAtomValue(selectedProjectSortIdAtom),
  onSelect: useSetAtom(applyProjectSortActionAtom),
});

export const useTransactionSorting = () => ({
  options: useOptions(TransactionSortId),
  selectedId: useAtomValue(selectedTransactionSortIdAtom),
  onSelect: useSetAtom(applyTransactionSortActionAtom),
});
