/**
 * Holds GraphQL fragments on Listing, each as a name and a text, put together from the small
 * selection sets below. The text defines the fragment and the name is what a query spreads inside
 * a Listing selection, so the name field and the name within the text have to stay the same. The
 * selection sets are spliced in as the module loads, so widening one widens each field that uses
 * it.
 */
const level = '{ id nanoId text { en_GB } }';
const code = '{ code description label }';
const person = '{ id fullName { en_GB } }';
/**
 * Serves the analytics fragment alone; the mandatory one asks for the bare amount without its
 * currency.
 */
const price = '{ currencyCode fixed }';

/** Parts of a listing that several documents select; a document that names one embeds its text. */
export const commonFragments = {
  mandatoryField: {
    name: 'MandatoryFieldFragment',
    fragment: `
      fragment MandatoryFieldFragment on Listing {
        channel { code }
        propertyType { code }
        location {
          level1 ${level}
          level2 ${level}
          level3 ${level}
          address { en_GB }
          longitude
          latitude
          hideUnitFloor
        }
        salePrice { fixed }
        rentPrice { fixed }
        saleableArea
        grossArea
        extension { isSaleableAreaVerified }
        bedroom
        images { id path }
      }
    `,
  },
  analytics: {
    name: 'AnalyticsFragment',
    fragment: `
      fragment AnalyticsFragment on Listing {
        id
        channel ${code}
        propertyType ${code}
        status { code }
        representationLister ${person}
        lister ${person}
        location {
          level1 ${level}
          level2 ${level}
          level3 ${level}
          level5 ${level}
          address { en_GB }
        }
        salePrice ${price}
        rentPrice ${price}
        organisationId
        listingProduct { id code description label }
      }
    `,
  },
};
