import type { ReferenceDataItem } from '@vd/domain/reference-data/ReferenceDataItem';

/** What the agent reads of the chosen option. */
export const descriptionOf = (
  options: readonly ReferenceDataItem[] = [],
  code: string | undefined,
) => options.find((option) => option.code === code)?.description ?? '';
