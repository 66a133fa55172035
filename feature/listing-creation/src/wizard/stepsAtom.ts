import { type Atom, atom, type WritableAtom } from 'jotai';
import { Screen } from '../base/Screen';
import * as listingType from '../draft/checks/listingTypeChecks';
import * as location from '../draft/checks/locationChecks';
import * as price from '../draft/checks/priceChecks';
import * as description from '../draft/description/descriptionStep';
import * as details from '../draft/details/detailsStep';
import * as gallery from '../draft/media/nextAction';
import { type ShownStep, shownStepsAtom } from '../draft/shownStepsAtom';
import type { GoOn } from '../draft/state/nextOf';
import * as platformPosting from '../steps/publishing/platforms/platformStep';

type ValidateAction = WritableAtom<null, [goOn?: GoOn], unknown>;

export interface Step extends ShownStep {
  /** Has the step checked, and goes on if all is well. */
  validateAction?: ValidateAction;
  /** True while something holds the agent back, unset before the first check. */
  validationResult?: boolean;
}

interface StepModule {
  nextActionAtom: ValidateAction;
  nextActionResultAtom: Atom<boolean | undefined>;
}

const modules: Partial<Record<Screen, StepModule>> = {
  [Screen.ListingType]: listingType,
  [Screen.Location]: location,
  [Screen.Details]: details,
  [Screen.Price]: price,
  [Screen.Description]: description,
  [Screen.Gallery]: gallery,
  [Screen.PlatformPosting]: platformPosting,
};

/** The steps of the wizard in their order, and whether each lets the agent go on. */
export const stepsAtom = atom((get) =>
  get(shownStepsAtom).map((step): Step => {
    const module = modules[step.screen];
    return {
      ...step,
      validateAction: module?.nextActionAtom,
      validationResult: module && get(module.nextActionResultAtom),
    };
  }),
);
