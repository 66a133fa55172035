import type { LeadLabel } from '@vd/domain/lead/Lead';

/** Whether another label than the one given has this name already. */
export const duplicateNameExists = (
  labels: LeadLabel[] | undefined,
  name: string,
  labelId?: string,
) =>
  !!labels?.some(
    (label) =>
      label.name.toLowerCase() === name.trim().toLowerCase() &&
      (labelId === undefined || label.labelId !== labelId),
  );
