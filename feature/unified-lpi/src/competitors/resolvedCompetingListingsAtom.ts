import { atom } from 'jotai';
import { resolvedListingMetaAtom } from '../state';
import { buildCompetingListingsData } from './buildCompetingListingsData';
import { getMockSimilarListingsResult } from './sampleListings';

/** Null until the listing is there, and for one without a place on the map. */
export const resolvedCompetingListingsAtom = atom((get) => {
  const listing = get(resolvedListingMetaAtom);
  const { lat, lon } = listing?.location?.point ?? {};
  if (typeof lat !== 'number' || typeof lon !== 'number') return null;

  const center = { latitude: lat, longitude: lon };
  const projectId = String(listing?.projectId ?? '');
  const { similarListings } = getMockSimilarListingsResult(center, projectId);
  return buildCompetingListingsData(similarListings, projectId, center);
});
