import { atom } from 'jotai';
import { Screen } from '../base/Screen';
import { shouldShowPlatformPostingAtom } from './shouldShowPlatformPostingAtom';

export interface ShownStep {
  screen: Screen;
  /** The key of the step's name. */
  title: string;
}

const steps: ShownStep[] = [
  { screen: Screen.ListingType, title: 'listing_type' },
  { screen: Screen.Location, title: 'location' },
  { screen: Screen.Details, title: 'unit_details' },
  { screen: Screen.Price, title: 'price' },
  { screen: Screen.Description, title: 'description' },
  { screen: Screen.Gallery, title: 'gallery' },
  { screen: Screen.PlatformPosting, title: 'platform_posting' },
  { screen: Screen.Preview, title: 'preview' },
];

/** The steps that this agent goes through, in their order. */
export const shownStepsAtom = atom((get) => {
  const isPostingChosen = get(shouldShowPlatformPostingAtom);
  return steps.filter(({ screen }) => isPostingChosen || screen !== Screen.PlatformPosting);
});

export const screensAtom = atom((get): readonly string[] =>
  get(shownStepsAtom).map(({ screen }) => screen),
);
