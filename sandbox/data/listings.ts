import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { shared, type World } from '../World';

export interface Listing {
  id: number;
  agentId: number;
  status: string;
  type: 'SALE' | 'RENT';
  /** A picture in photos/, and what it shows. */
  photo: string;
  /** H public housing, N condominium, L landed, C commercial. */
  group: string;
  propertyType: string;
  name: string;
  address: string;
  district: string;
  region: string;
  postalCode: string;
  lat: number;
  lon: number;
  bedrooms: number;
  bathrooms: number;
  /** In the market's unit. */
  area: number;
  price: number;
  /** In milliseconds. */
  postedAt: number;
}

const day = 24 * 60 * 60_000;

function readListings({ settings, agents }: World): Listing[] {
  const table = readFileSync(join(__dirname, 'listings.csv'), 'utf8');
  const [head = [], ...rows] = table.split('\n').map((line) => line.split(';'));
  return rows
    .filter(([market]) => market === settings.COUNTRY)
    .map((row, index) => {
      const text = Object.fromEntries(head.map((name, column) => [name, row[column] ?? '']));
      const numbers = ['lat', 'lon', 'bedrooms', 'bathrooms', 'area', 'price'];
      return {
        ...text,
        ...Object.fromEntries(numbers.map((name) => [name, Number(text[name])])),
        id: 24_010_001 + index,
        // Every fourth belongs to the second agent.
        agentId: agents[index % 4 === 3 ? 1 : 0]?.user.agentId,
        postedAt: Date.now() - (40 + index * 4) * day,
      } as Listing;
    });
}

/** The listings of a market's agents, in every state. */
export const listingsOf = shared(readListings);

const currencies = { sg: 'S$ ', my: 'RM ', th: '฿' };

export const priceText = (world: World, { price, type }: Pick<Listing, 'price' | 'type'>) =>
  currencies[world.settings.COUNTRY] +
  price.toLocaleString('en') +
  (type === 'RENT' ? ' / month' : '');

export const areaText = (world: World, { area }: Listing) =>
  `${area.toLocaleString('en')} ${world.settings.COUNTRY === 'th' ? 'sqm' : 'sqft'}`;

export const typeText = ({ type }: Listing) => (type === 'SALE' ? 'For Sale' : 'For Rent');

export const titleOf = (listing: Listing) =>
  `${listing.name}, ${listing.bedrooms ? `${listing.bedrooms}-bedroom ${listing.propertyType}` : listing.propertyType}`;
