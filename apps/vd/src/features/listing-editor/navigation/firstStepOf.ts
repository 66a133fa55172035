import { EDIT_LISTING_DETAILS, EDIT_LISTING_LOCATION } from '@vd/base/navigation/routes';
import type { EditorParams } from './EditorParams';
import { editorSteps } from './editorSteps';

/** The route of the step at which the editor opens. A new listing begins with its place. */
export function firstStepOf({ route, listing }: EditorParams) {
  if (route && editorSteps[route]) return route;
  return listing ? EDIT_LISTING_DETAILS : EDIT_LISTING_LOCATION;
}
