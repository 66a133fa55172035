/*
 * Works out which unit features and furnishings the agent can choose and which of them show at
 * first, and pairs them with the inputs that store the answers. Entries from `entriesAtom` pass an
 * allow-list picked by build profile and kind of listing, are put into groups, and are then
 * narrowed by `visibleOptions` with the codes asked for, usual and chosen. Both inputs for visible
 * options read the codes on show back from the atoms here.
 */
import { BuildProfile } from '@core/env';
import { atom } from 'jotai';
import { steadyAtom } from '../../base/steadyAtom';
import { listingAtom } from '../listingAtoms';
import { buildProfileAtom } from '../state/buildProfileAtom';
import { inputOf } from '../state/inputOf';
import { ALLOWED_FEATURES_MAP } from './ALLOWED_FEATURES_MAP';
import { entriesAtom } from './detailsReferences';
import {
  SetFurnishingDetailsUseCase,
  SetUnitFeaturesUseCase,
  SetVisibleFeatureOptionsUseCase,
  SetVisibleFurnishingOptionsUseCase,
} from './detailsSetters';
import { groupsOf, visibleOptions } from './optionGroups';

/**
 * A room rental in Singapore uses the key ending in `_ROOM` whatever its project category;
 * otherwise the category code completes the key. A key that the map lacks gives undefined, which
 * `featuresAtom` treats as no restriction.
 */
const allowedFeaturesAtom = atom((get) => {
  const profile = get(buildProfileAtom);
  const listing = get(listingAtom);
  const isRoom = profile === BuildProfile.Singapore && listing?.unitDetailsRentalType === 'ROOM';
  return ALLOWED_FEATURES_MAP[`${profile}_${isRoom ? 'ROOM' : listing?.projectCategoryTypeCode}`];
});

/** The features that a listing of this kind can have, by group. */
export const featuresAtom = atom((get) => {
  const allowed = get(allowedFeaturesAtom);
  // Only `unitFeatures` entries are tested against the list. The others must pass, because
  // `groupsOf` looks for the `unitFeatureGroups` among these same entries.
  const entries = get(entriesAtom).filter(
    ({ type, code }) => type !== 'unitFeatures' || !allowed || allowed.includes(code),
  );
  // The allow-list can empty a group, which would otherwise stay as a heading with nothing below
  // it.
  return groupsOf('unitFeatureGroups', 'unitFeatures', entries).filter(
    ({ details }) => details.length > 0,
  );
});
export const [setUnitFeaturesActionAtom, setUnitFeaturesResultAtom] =
  inputOf(SetUnitFeaturesUseCase);

const usualInMalaysia = ['BALC', '24HR', 'COPK', 'SECG', 'SMALM'];
const usualFeatures = {
  sg: ['ARCON', 'BAL', 'COPK', 'CCAR', 'CRPK', 'PNTRY', '24HR', 'SECG', 'MTRM'],
  th: [
    ...['AIRC', 'BAL', 'COOK', 'CORN', 'HFLO', 'INT', '24HR'],
    ...['BGEN', 'CCTV', 'CARP', 'DPOW', 'ITSUP', 'MEET'],
  ],
  my: usualInMalaysia,
  orl: usualInMalaysia,
};
export const visibleFeatureOptionsAtom = steadyAtom((get) => {
  const listing = get(listingAtom);
  return visibleOptions(get(featuresAtom), {
    asked: listing?.visibleFeatureOptions,
    usual: usualFeatures[get(buildProfileAtom)],
    chosen: listing?.unitDetailsFeatures,
  });
});

export const [setVisibleFeatureOptionsActionAtom, setVisibleFeatureOptionsResultAtom] = inputOf(
  SetVisibleFeatureOptionsUseCase,
  undefined,
  { add: (_codes, get) => ({ current: get(visibleFeatureOptionsAtom).map(({ code }) => code) }) },
);

export const furnishingsAtom = atom((get) =>
  groupsOf('furnishingDetailGroups', 'furnishingDetails', get(entriesAtom)),
);
export const [setFurnishingDetailsActionAtom, setFurnishingDetailsResultAtom] = inputOf(
  SetFurnishingDetailsUseCase,
);

export const visibleFurnishingOptionsAtom = steadyAtom((get) => {
  const listing = get(listingAtom);
  const groups = get(furnishingsAtom);
  // Furnishings have no fixed list per market: the first entry of each group is usual, up to five.
  // An empty group adds nothing, since `[]` vanishes in `flatMap`.
  return visibleOptions(groups, {
    asked: listing?.visibleFurnishingOptions,
    usual: groups.flatMap(({ details: [first] }) => first?.code ?? []).slice(0, 5),
    chosen: listing?.unitDetailsFurnishingDetails,
  });
});
export const [setVisibleFurnishingOptionsActionAtom, setVisibleFurnishingOptionsResultAtom] =
  inputOf(SetVisibleFurnishingOptionsUseCase, undefined, {
    add: (_codes, get) => ({ current: get(visibleFurnishingOptionsAtom).map(({ code }) => code) }),
  });
