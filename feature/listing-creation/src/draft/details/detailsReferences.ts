import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { getFieldOptions, referencesOf } from '../state/referencesOf';

/** What the lists of the step offer. */
export const detailsReferencesDataResultAtom = referencesOf(
  'bedrooms',
  'bathrooms',
  'roomTypes',
  'hdbTypes',
  'floorareaUnits',
  'landareaUnits',
  'floorLevels',
  'sellerEthnicities',
  'sellerResidencies',
  'tenantGenders',
  'cookingTypes',
  'parkingSpaces',
  'furnishings',
  'furnishingDetailGroups',
  'furnishingDetails',
  'unitFeatureGroups',
  'unitFeatures',
  'conditions',
  'floorLoadingCategories',
  'propertyUses',
  'electricityPhases',
  'airConditioner',
);

export const entriesAtom = atom((get) => succeededOr(get(detailsReferencesDataResultAtom), []));

/** The options of one list, in their order. */
export const optionsOf = (type: string) =>
  atom((get) =>
    getFieldOptions(type, get(entriesAtom)).map(({ code, description }) => ({ code, description })),
  );

/** The options of a list whose codes are numbers. */
export const countsOf = (type: string) => {
  const optionsAtom = optionsOf(type);
  return atom((get) =>
    get(optionsAtom).map(({ code, description }) => ({
      code: Number.parseInt(code, 10),
      description,
    })),
  );
};
