export type PageItem = { type: 'page'; page: number } | { type: 'ellipsis' } | { type: 'divider' };

const pages = (first: number, last: number): PageItem[] =>
  Array.from({ length: last - first + 1 }, (_, index) => ({ type: 'page', page: first + index }));

const gap: PageItem[] = [{ type: 'ellipsis' }, { type: 'divider' }];

/** The ends of a long list, and where the agent is in between. */
export function buildPageItems(current: number, total: number): PageItem[] {
  if (total <= 5) return pages(1, total);
  if (current <= 3) return [...pages(1, 3), ...gap, ...pages(total, total)];
  if (current >= total - 2) return [...pages(1, 1), ...gap, ...pages(total - 2, total)];
  return [
    ...pages(1, 1),
    { type: 'ellipsis' },
    ...pages(current, current),
    ...gap,
    ...pages(total, total),
  ];
}
