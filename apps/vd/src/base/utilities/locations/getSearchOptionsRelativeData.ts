import {
  OBJECT_TYPE_INCLUSION_COMMERCIAL,
  OBJECT_TYPE_INCLUSION_RESIDENTIAL,
  PROPERTY_TYPE_GROUP_EXCLUSION_COMMERCIAL,
  PROPERTY_TYPE_GROUP_EXCLUSION_RESIDENTIAL,
} from '@vd/base/constants/SuggestionObjectType';

const parameters = new Map([
  [
    'residential',
    {
      objectType: OBJECT_TYPE_INCLUSION_RESIDENTIAL,
      'propertyTypeGroup!': PROPERTY_TYPE_GROUP_EXCLUSION_RESIDENTIAL,
    },
  ],
  [
    'commercial',
    {
      objectType: OBJECT_TYPE_INCLUSION_COMMERCIAL,
      'propertyTypeGroup!': PROPERTY_TYPE_GROUP_EXCLUSION_COMMERCIAL,
    },
  ],
]);

/** What a location search adds to its request for homes or for commercial property. */
export const getSearchOptionsRelativeData = (propertyGroup?: string) =>
  parameters.get(propertyGroup ?? '') ?? null;
