import { BuildProfile } from '@core/env';
import { atom } from 'jotai';
import { steadyAtom } from '../../base/steadyAtom';
import { listingAtom } from '../listingAtoms';
import { buildProfileAtom } from '../state/buildProfileAtom';
import { inputOf } from '../state/inputOf';
import { entriesAtom } from './detailsReferences';
import {
  SetFurnishingDetailsUseCase,
  SetUnitFeaturesUseCase,
  SetVisibleFeatureOptionsUseCase,
  SetVisibleFurnishingOptionsUseCase,
} from './detailsSetters';
import { groupsOf, visibleOptions } from './optionGroups';

const allowedFeaturesAtom = atom((get) => {
  const profile = get(buildProfileAtom);
  const listing = get(listingAtom);
  const isRoom = profile === BuildProfile.Singapore && listing?.unitDetailsRentalType === 'ROOM';
  return ALLOWED_FEATURES_MAP[`${profile}_${isRoom ? 'ROOM' : listing?.projectCategoryTypeCode}`];
});

/** The features that a listing of this kind can have, by group. */
export const featuresAtom = atom((get) => {
  const allowed = get(allowedFeaturesAtom);
  const entries = get(entriesAtom).filter(
    ({ type, code }) => type !== 'unitFeatures' || !allowed || allowed.includes(code),
  );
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

const anywhere =
  '24HR AIRC AIRCO ALRM ARCON BAL BALC BALCO BIPK BSLT CARP CCAR CCTV CHPK CITV COLO COPK CORN ' +
  'CRPK EVPK GRNV HFLO INT LAKEV ORIG RENO SEAV SEC SECG SMALM STOR TWPK UTLY';
const homes =
  'AMTH AUD AUSYS BBQP BIRM BOAL BQPV BTHTB CAB CABN CABT CBNT CBNTS CHDLR COOK GARG GMSYS HLRM ' +
  'HMLIB HMSYS IDPL IFPL INPLA JCUZ KTCHN MDKIT PENT POOLV PRPL SAUNA SWI TERC TRGN WAS WICL WTHTR';
const workplaces = 'BGEN DPOW FLRPT ITSPT ITSUP LDBAY LFLR MEET MTRM PNTRY RCPAR VCONF';

const ofHomes = `${anywhere} ${homes}`.split(' ');
const ofWorkplaces = `${anywhere} ${workplaces}`.split(' ');

/**
 * The unit features that a listing may have, by build and category, or by build and "ROOM" for a
 * single room. Without an entry it may have any.
 */
const ALLOWED_FEATURES_MAP: Partial<Record<string, string[]>> = {
  sg_ROOM: ofHomes,
  ...Object.fromEntries(
    ['sg', 'my', 'th', 'orl'].flatMap((build) => [
      [`${build}_R`, ofHomes],
      [`${build}_C`, ofWorkplaces],
      [`${build}_I`, ofWorkplaces],
    ]),
  ),
};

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
