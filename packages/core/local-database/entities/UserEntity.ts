import { boolean, number, optional, text } from '../store/columns';
import { type EntityOf, Table } from '../store/Table';

export const userTableScheme = new Table('user_info', {
  umstid: text,
  accountType: text,
  accountSubType: optional(text),
  packageInfoCode: text,
  /** The property categories that the user may list in, joined by commas. */
  listingPermissionCategoryType: text,
  canEditListing: boolean,
  /** The agent's id on the other Malaysian portal. */
  overlappedUserId: optional(number),
  packageInfoDescription: optional(text),
});
export type UserEntity = EntityOf<typeof userTableScheme>;
