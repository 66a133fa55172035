import type { CardListing } from '@vd/domain/listing/facts/CardListing';

const rooms = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 60"><rect width="60" height="60" fill="#cfe3ee"/><rect x="10" y="14" width="16" height="46" fill="#8fa3ad"/><rect x="30" y="24" width="20" height="36" fill="#b9a58c"/></svg>`;

const inDays = (days: number) => ({ unix: Math.round(Date.now() / 1000) + days * 86_400 });

/** A listing that is live, with nothing to be done about it. */
export const specimenListing: CardListing = {
  id: 24010002,
  statusCode: 'ACT',
  typeCode: 'sale',
  typeText: 'For Sale',
  localizedTitle: 'Parkway Crest, 3-bedroom Condominium',
  location: { fullAddress: '23 Marine Parade Road' },
  property: { id: 1, typeText: 'Condominium' },
  sizes: { bedrooms: { value: 3 }, floorArea: [{ text: '1,184 sqft' }] },
  price: { pretty: 'S$ 2,380,000' },
  qualityScore: 85,
  media: { cover: { V550: `data:image/svg+xml;utf8,${encodeURIComponent(rooms)}` } },
  dates: { created: inDays(-50), expiry: inDays(40), lastPosted: inDays(-12) },
  leadsCount: { unread: 3, total: 9 },
  charges: { repost: 3, 'boost-v2': 8, lumeno: 15, zippon: 20, activate: 5 },
  products: [
    { productType: 'repost' },
    { productType: 'auto-repost' },
    { productType: 'lumeno' },
    { productType: 'boost-v2' },
    { productType: 'zippon' },
  ],
};
