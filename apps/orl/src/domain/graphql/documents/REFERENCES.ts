/**
 * Builds the query texts for reference codes: one document for a fixed set of kinds, and one that
 * takes the wanted names as a variable. The first is put together when the module loads, so a kind
 * that needs only code and description takes one more entry in this list.
 */
const described = [
  'channels',
  'listingProducts',
  'bedrooms',
  'propertyDirections',
  'conditions',
  'unitFeatures',
  'listingProductDurations',
  'buildingFacilities',
  'quoteTypes',
  'listingActivityGroup',
  'propertyCategoryTypes',
  'storeys',
  'tenures',
  'titleTypes',
  'landTitleTypes',
  'occupancies',
  'measurements',
  'locationIssueTypes',
];
/**
 * Reaches one level up and one level down; unitTypes needs a longer chain of parents and spells
 * out its own selection.
 */
const family = '{ code description parent { code description } children { code description } }';

/** All codes of the brand, with what they stand for. */
export const REFERENCES = `
  query references {
    references {
      propertyTypes ${family}
      propertyGroupTypes ${family}
      ${described.map((name) => `${name} { code description }`).join('\n      ')}
      unitTypes { code description parent { code parent { parent { code } } } }
    }
  }
`;

/** The codes of some kinds, with what they stand for. */
export const REFERENCE_QUERY = `
  query referenceQuery($names: [String!]) {
    referenceTypes(names: $names) {
      name
      values {
        code
        description
        parent { code description }
        children { code description }
        remark
      }
    }
  }
`;
