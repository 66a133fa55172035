import { Screen } from '../../core/Screen';

const names: Partial<Record<string, string>> = {
  [Screen.ListingType]: 'listing-type',
  [Screen.Details]: 'unit-details',
  [Screen.PlatformPosting]: 'platform-posting',
};

/** How analytics events call a screen of the wizard. */
export const getPageLocation = (screen: string) => names[screen] ?? screen.toLowerCase();
