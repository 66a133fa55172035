import { shared } from '../World';
import { type Listing, listingsOf, neighbourOf } from './listings';

/** What a search asks for, by the names that services and pages have for it. */
export type Search = Record<string, unknown>;

export interface PortalListing extends Listing {
  /** The listing that lends it its photos. */
  modelId: number;
}

/** The listings of all agents, as visitors of the portal find them. */
export const portalListingsOf = shared((world): PortalListing[] => {
  const models = listingsOf(world).filter(({ status }) => status === 'ACT');
  return Array.from({ length: 900 }, (_, index) => {
    const model = models[index % models.length] as Listing;
    return { ...neighbourOf(model, index, 'ACT'), id: 25_000_001 + index, modelId: model.id };
  });
});

const listed = (value: unknown) => String(value).split(',');

const atLeast = (field: 'price' | 'area' | 'bathrooms') => (one: Listing, value: unknown) =>
  one[field] >= Number(value);
const atMost = (field: 'price' | 'area') => (one: Listing, value: unknown) =>
  one[field] <= Number(value);
const hasBedrooms = (one: Listing, value: unknown) =>
  listed(value).some((count) =>
    count === '5' ? one.bedrooms >= 5 : Number(count) === one.bedrooms,
  );
/** A district goes by a code in its name, or by its name in small letters. */
const liesIn = (one: Listing, value: unknown) => {
  const slug = (text: string) => text.toLowerCase().replace(/[^a-z\d]+/g, '-');
  return listed(value).some((code) => slug(`${one.district} ${one.region}`).includes(slug(code)));
};
const holds = (one: Listing, value: unknown) =>
  `${one.name} ${one.address} ${one.district}`.toLowerCase().includes(String(value).toLowerCase());

const filters: Record<string, (one: Listing, value: unknown) => boolean> = {
  listingType: (one, value) => one.type === String(value).toUpperCase(),
  market: (one, value) => (one.group === 'C') === (value === 'commercial'),
  isCommercial: (one, value) => (one.group === 'C') === (String(value) === 'true'),
  // Offices, shops and the like are one group here.
  propertyTypeGroup: (one, value) => one.group === 'C' || one.group === value,
  minPrice: atLeast('price'),
  maxPrice: atMost('price'),
  minSize: atLeast('area'),
  maxSize: atMost('area'),
  beds: hasBedrooms,
  bedrooms: hasBedrooms,
  minBathrooms: atLeast('bathrooms'),
  regionCode: liesIn,
  districtCode: liesIn,
  freetext: holds,
  keyword: holds,
};

/** Whether a search finds a listing. What the listings do not tell does not restrict it. */
export const isFound = (one: Listing, search: Search) =>
  Object.entries(search).every(
    ([name, value]) => value == null || value === '' || (filters[name]?.(one, value) ?? true),
  );
