import {
  EDIT_LISTING_DETAILS,
  EDIT_LISTING_LOCATION,
  EDIT_LISTING_MEDIA,
  EDIT_LISTING_SUMMARY,
} from '@vd/base/navigation/routes';
import { Screen } from '@vd/domain/reference-data/editorEnums';

/** The steps by their routes, in the order of the tabs. */
export const editorSteps: Readonly<Partial<Record<string, Screen>>> = {
  [EDIT_LISTING_LOCATION]: Screen.Location,
  [EDIT_LISTING_DETAILS]: Screen.UnitDetails,
  [EDIT_LISTING_MEDIA]: Screen.Media,
  [EDIT_LISTING_SUMMARY]: Screen.Summary,
};
