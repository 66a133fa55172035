import { type Atom, atom, type WritableAtom } from 'jotai';
import { Screen } from '../base/Screen';
import * as listingType from '../draft/checks/listingTypeChecks';
import * as location from '../draft/checks/locationChecks';
import * as price from '../draft/checks/priceChecks';
import * as description from '../draft/description/descriptionStep';
import * as details from '../draft/details/detailsStep';
import { shouldShowPlatformPostingAtom } from '../draft/shouldShowPlatformPostingAtom';
import * as gallery from '../steps/gallery/state/nextAction';
import * as platformPosting from '../steps/publishing/platforms/platformStep';

type ValidateAction = WritableAtom<null, [goOn?: () => void], unknown>;

interface StepModule {
  nextActionAtom: ValidateAction;
  nextActionResultAtom: Atom<boolean | undefined>;
}

export interface Step {
  screen: Screen;
  /** The key of the step's name. */
  title: string;
  /** Has the step checked, and goes on if all is well. */
  validateAction?: ValidateAction;
  /** True while something holds the agent back, unset before the first check. */
  validationResult?: boolean;
}

const steps: { screen: Screen; title: string; module?: StepModule }[] = [
  { screen: Screen.ListingType, title: 'listing_type', module: listingType },
  { screen: Screen.Location, title: 'location', module: location },
  { screen: Screen.Details, title: 'unit_details', module: details },
  { screen: Screen.Price, title: 'price', module: price },
  { screen: Screen.Description, title: 'description', module: description },
  { screen: Screen.Gallery, title: 'gallery', module: gallery },
  { screen: Screen.PlatformPosting, title: 'platform_posting', module: platformPosting },
  { screen: Screen.Preview, title: 'preview' },
];

const shownStepsAtom = atom((get) => {
  const isPostingChosen = get(shouldShowPlatformPostingAtom);
  return steps.filter(({ screen }) => isPostingChosen || screen !== Screen.PlatformPosting);
});

export const screensAtom = atom((get): readonly string[] =>
  get(shownStepsAtom).map(({ screen }) => screen),
);

/** The steps of the wizard in their order, and whether each lets the agent go on. */
export const stepsAtom = atom((get) =>
  get(shownStepsAtom).map(
    ({ screen, title, module }): Step => ({
      screen,
      title,
      validateAction: module?.nextActionAtom,
      validationResult: module && get(module.nextActionResultAtom),
    }),
  ),
);
