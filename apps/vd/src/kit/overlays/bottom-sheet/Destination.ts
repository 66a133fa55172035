import type { ValueOf } from '@vd/base/constants/ValueOf';

/** The areas of the app whose screen holds a place for bottom sheets. */
export const Destination = {
  Home: 'HOME',
  Login: 'LOGIN',
  EditListing: 'EDIT_LISTING',
  MainModals: 'MAIN_MODALS',
} as const;
export type Destination = ValueOf<typeof Destination>;
