/*
 * Checks which descriptions selectedFeaturesOf joins for AI, depending on the build, the rental
 * type and the category of the project. One small reference list serves the whole table of cases,
 * and each case fills in only the answers it is about.
 */
import type { BuildProfileId } from '@core/env';
import type { ReferenceDataEntity } from '@core/local-database';
import { selectedFeaturesOf } from './selectedFeaturesOf';

/**
 * DESK is both a feature and a furnishing, with different descriptions, so the wanted text shows
 * which of the two lists was searched.
 */
const references = [
  ['unitFeatureGroups', 'VIEW', 'Views'],
  ['unitFeatureGroups', 'RMB', 'Room'],
  ['unitFeatureGroups', 'BUSS', 'Business'],
  ['unitFeatures', 'SEA', 'Sea view', 'VIEW'],
  ['unitFeatures', 'DESK', 'Desk', 'RMB'],
  ['unitFeatures', 'FAX', 'Copy room', 'BUSS'],
  ['furnishingDetailGroups', 'LIV', 'Living room'],
  ['furnishingDetails', 'SOFA', 'Sofa', 'LIV'],
  ['furnishingDetails', 'DESK', 'Writing desk', 'LIV'],
].map(([type, code, description, parentCode]) => ({
  ...{ type, code, description, parentCode },
})) as ReferenceDataEntity[];

/**
 * GONE has no entry in the references and must vanish from the result without leaving an empty
 * place.
 */
const everything = 'SEA,DESK,FAX,GONE';

// 'DESK,SOFA' gives 'Writing desk,Sofa', so the order of the codes counts, not that of the
// references. For a room in Singapore the same codes are looked up among the features, where DESK
// is 'Desk' and SOFA is unknown.
test.each<[BuildProfileId, object, string | undefined]>([
  ['my', { unitDetailsFeatures: everything }, 'Sea view,Desk,Copy room'],
  [
    'my',
    { unitDetailsFurnishingDetails: 'DESK,SOFA', unitDetailsFeatures: 'SEA' },
    'Writing desk,Sofa,Sea view',
  ],
  ['sg', { projectCategoryTypeCode: 'R', unitDetailsFeatures: everything }, 'Sea view'],
  ['sg', { projectCategoryTypeCode: 'C', unitDetailsFeatures: everything }, 'Copy room'],
  ['sg', { unitDetailsRentalType: 'ROOM', unitDetailsFurnishingDetails: 'DESK,SOFA' }, 'Desk'],
  ['sg', {}, undefined],
])('in the build %s AI is told of %j: %s', (buildProfile, answers, wanted) => {
  // Questions a case doesn't mention count as unanswered, which is null in the draft.
  const draft = {
    unitDetailsRentalType: null,
    projectCategoryTypeCode: null,
    unitDetailsFurnishingDetails: null,
    unitDetailsFeatures: null,
    ...answers,
  };
  expect(selectedFeaturesOf(draft, references, buildProfile)).toBe(wanted);
});
