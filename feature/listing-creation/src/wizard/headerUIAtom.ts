import { steadyAtom } from '../base/steadyAtom';
import { listingAtom } from '../draft/listingAtoms';
import { screensAtom } from '../draft/shownStepsAtom';

/** What the header of the wizard shows. A listing that stands on the service can always be saved. */
export const headerUIAtom = steadyAtom((get) => {
  const listing = get(listingAtom);
  return {
    projectName: listing?.projectName || listing?.propertyName || '',
    isSaveEnabled: Boolean(listing?.listingId),
    statusCode: listing?.statusCode,
    screens: get(screensAtom),
  };
});
