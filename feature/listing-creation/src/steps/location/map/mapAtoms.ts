import { marketOf } from '@core/env';
import { atom } from 'jotai';
import { Countries } from '../../../base/Countries';
import { steadyAtom } from '../../../base/steadyAtom';
import { postalCodeOf } from '../../../data/project/postalCodeOf';
import { listingAtom } from '../../../draft/listingAtoms';
import { primaryAddressAtom, projectDetailsAtom } from '../../../draft/projectAtoms';
import { buildProfileAtom } from '../../../draft/state';
import { isFilled } from '../state/answers';
import { postalCodeAtom } from '../state/postalCode';

/** The country of the build, which the map shows while the place is unknown. */
export const mapStatesAtom = atom((get) => {
  const buildProfile = get(buildProfileAtom);
  const defaultCountry = marketOf(buildProfile);
  return {
    buildProfile,
    defaultCountry,
    isSG: defaultCountry === Countries.Sg,
    isTh: defaultCountry === Countries.Th,
  };
});

interface Place {
  latitude?: number | null;
  longitude?: number | null;
}

function getCoordinates(place?: Place) {
  if (!place?.latitude || !place.longitude) return {};
  return { latitude: Number(place.latitude), longitude: Number(place.longitude) };
}

/** Where the property lies: as the draft says, or as the address of its project does. */
export const mapContainerUIAtom = steadyAtom((get): Place => {
  const listing = get(listingAtom);
  const postalCode = get(postalCodeAtom).value;
  const primaryAddress = get(primaryAddressAtom);
  if (!isFilled(postalCode)) return getCoordinates(primaryAddress);
  if (listing?.latitude && listing.longitude) return getCoordinates(listing);

  const addresses = get(projectDetailsAtom)?.addresses ?? [];
  const address = addresses.find((one) => postalCodeOf(one, get(buildProfileAtom)) === postalCode);
  return getCoordinates(address ?? primaryAddress);
});
