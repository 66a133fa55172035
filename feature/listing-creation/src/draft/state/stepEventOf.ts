import type { ListingCreationEntity } from '@core/local-database';
import { atom } from 'jotai';
import { listingAtom, listingCreationEventTrackingAtom } from '../listingAtoms';

/** The analytics event of a step: what every event of the wizard says, and what the step adds. */
export const stepEventOf = (
  label: string,
  describe: (listing: ListingCreationEntity) => Record<string, unknown> = () => ({}),
) =>
  atom((get) => {
    const common = get(listingCreationEventTrackingAtom);
    const listing = get(listingAtom);
    if (!common || !listing) return undefined;
    const { event, payload } = common;
    return {
      event,
      label,
      listingCreationEventPayload: payload,
      payload: {
        ...payload,
        type: listing.projectCategoryTypeCode === 'R' ? 'residential' : 'commercial',
        intent: listing.listingTypeCode === 'OPT' ? 'sale' : listing.listingTypeCode,
        ...describe(listing),
      },
    };
  });

/** How events put an answer. One that was not given has no value. */
export const yesOrNo = (answer: boolean | null) => {
  if (answer === null) return undefined;
  return answer ? 'yes' : 'no';
};
