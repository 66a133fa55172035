const area = '{ measurementUnit { code } text value }';
const price = '{ currencyCode fixed }';
const levels = [1, 2, 3, 4, 5].map((level) => `level${level} { text }`).join(' ');

/** What all operations select of a listing. */
const listing = `
  id
  formattedTitle
  status { text code }
  salePrice ${price}
  rentPrice ${price}
  bedroom { text }
  bathroom { text }
  channel { text code }
  landArea ${area}
  location { formattedAddress ${levels} postalCode { text } }
`;

const lead = `
  id
  createdDate
  sources
  type
  updatedDate
  isCrossListingActive
  targetUserLegacyIdOrl
  isRead
  intentType
  enquirer { email mobile whatsappUsername name }
`;

const insights = `
  searchingSince
  recentAgentContacts
  qualityType
  histories { source timestamp }
  preferences { listing { priceDesc locationDesc propertyTypeDesc configurationDesc } }
`;

export const LEAD_COUNT = 'query leadCount { leadCountV2 { unread } }';

/** Only agents of the new listing management have previews. */
export const leadDetail = (hasPreview: boolean) => `
  query leadDetail($id: ID!) {
    leadV2(id: $id) {
      ${lead}
      marketplace
      isVerified
      ${hasPreview ? 'listingPreviewLink' : ''}
      insights { ${insights} leadRole }
      listingDetail { ${listing} description images { url } propertyType { text } builtUp ${area} }
    }
  }
`;

const listVariables = {
  listingId: 'String',
  consumerEmail: 'String',
  source: 'String',
  leadQuality: 'String',
  role: 'String',
  leadType: 'String',
  startDate: 'String',
  endDate: 'String',
  unread: 'String',
  page: 'String',
  limit: 'Int',
  offset: 'Int',
  consumerMobileHash: 'String',
  whatsappUsername: 'String',
};
/** What the leads of a list have in common. */
export type LeadVariables = { [name in keyof typeof listVariables]?: string | number | null };

const names = Object.keys(listVariables);
const declared = Object.entries(listVariables).map(([name, type]) => `$${name}: ${type}`);

export const LEAD_LIST = `
  query leadList(${declared.join(', ')}) {
    leadListV2(${names.map((name) => `${name}: $${name}`).join(', ')}) {
      data {
        ${lead}
        insights { ${insights} }
        listingDetail { ${listing} description images { url } }
      }
      pagination { nextPageToken page limit total }
    }
  }
`;

export const READ_LEAD = `
  mutation readLead($input: ReadLeadV2Input!) {
    readLeadV2(input: $input) { isLeadListMarked }
  }
`;

export const LEAD_SEARCH = `
  query leadSearch($freeText: String) {
    leadSearchV2(freeText: $freeText) {
      enquirers { email name mobile whatsappUsername mobileHash }
      listingDetails { ${listing} propertyType { text } agentId builtUp ${area} }
    }
  }
`;
