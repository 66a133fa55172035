import {
  EDIT_LISTING_DETAILS,
  EDIT_LISTING_LOCATION,
  EDIT_LISTING_MEDIA,
} from '@vd/base/navigation/routes';
import { useStore } from '@vd/domain/useStore';
import { editorSteps } from '../../navigation/editorSteps';
import { editListingOf } from '../../stores/editListingOf';
import type { StepNavigation } from '../location/NextStepButton';

/** Where each criterion of the quality is mended. */
const routes = new Map([
  ['detail', EDIT_LISTING_DETAILS],
  ['media', EDIT_LISTING_MEDIA],
  ['location', EDIT_LISTING_LOCATION],
]);

export function useImproveQuality(navigation: StepNavigation) {
  const editor = editListingOf(useStore());
  return {
    handleImproveQuality({ step }: { step: string }) {
      const route = routes.get(step);
      const screen = route && editorSteps[route];
      if (screen) void editor.moveToScreen(screen, () => navigation.navigate(route));
    },
  };
}
