import type { ValueOf } from '@vd/shell/constants/ValueOf';

/** Where tips stand in the location step. */
export const EditListingTipsLocation = {
  SelectLocation: 'SelectLocation',
  CreateTemporaryLocation: 'CreateTemporaryLocation',
  SelectPropertyType: 'SelectPropertyType',
} as const;
export type EditListingTipsLocation = ValueOf<typeof EditListingTipsLocation>;
