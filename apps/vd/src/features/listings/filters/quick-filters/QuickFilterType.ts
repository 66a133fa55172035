export const QuickFilterType = { Search: 'SEARCH' } as const;
export type QuickFilterType = (typeof QuickFilterType)[keyof typeof QuickFilterType];
