import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { getFieldOptions, referencesOf } from './state';

/** What the lists of the step offer. */
export const referencesDataResultAtom = referencesOf(
  'propertyTypes',
  'propertySubtypes',
  'unitTypes',
  'tenures',
  'titleTypes',
  'landTitleTypes',
  'hdbEstates',
  'directions',
  'amenities',
  'listingStatus',
);

/** The entries of one list, in their order. */
export const optionsOf = (type: string) =>
  atom((get) => getFieldOptions(type, succeededOr(get(referencesDataResultAtom), [])));
