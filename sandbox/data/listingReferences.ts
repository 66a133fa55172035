import type { World } from '../World';
import { placesOf } from './places';
import { referencesOf } from './references';

interface Entry {
  code: string;
  description: string;
  children?: Entry[];
}

/** The categories of the listing editor by the tables that hold their entries. */
const tables = {
  leaseTerms: 'leaseTerms',
  furnishing: 'furnishings',
  facing: 'directions',
  floorLevels: 'floorLevels',
  tenures: 'tenures',
  titleTypes: 'titleTypes',
  unitTypes: 'unitTypes',
  unitFeatures: 'unitFeatures',
  estates: 'hdbEstates',
  sellerResidency: 'sellerResidencies',
  sellerEthnic: 'sellerEthnicities',
  airConditioningOptions: 'airConditioner',
};

const texts = (th: boolean, entries: Record<string, [en: string, th: string]>): Entry[] =>
  Object.entries(entries).map(([code, text]) => ({ code, description: text[Number(th)] ?? '' }));

/** "0" is a choice of its own. */
const numbers = (count: number, [none, one, many]: string[]): Entry[] =>
  Array.from({ length: count + 1 }, (_, number) => ({
    code: `${number}`,
    description:
      number === 0
        ? (none ?? '')
        : `${number}${number === count ? '+' : ''} ${number === 1 ? one : many}`,
  }));

/** What can be chosen for a listing in the editor, by category. */
export function listingReferencesOf(world: World, locale: string) {
  const market = world.settings.COUNTRY;
  const isThai = locale === 'th';
  const entriesOf = (table: string, parent?: string): Entry[] =>
    referencesOf(world)
      .filter((one) => one.table === table && (parent === undefined || one.parent === parent))
      .map(({ code, en, th }) => ({ code, description: (isThai && th) || en }));

  const types = texts(isThai, {
    SALE: ['Sell', 'ขาย'],
    RENT: ['Rent out', 'ให้เช่า'],
    ...(market === 'th'
      ? { OPT: ['Sell down payment', 'ขายดาวน์'] }
      : { ROOM: ['Rent out a room', ''] }),
  });
  return {
    listingTypes: types,
    commercialListingTypes: types.slice(0, 2),
    propertyTypeGroups: entriesOf('propertyTypes').map((group) => ({
      ...group,
      children: entriesOf('propertySubtypes', group.code),
    })),
    availability: texts(isThai, {
      0: ['Now', 'พร้อมเข้าอยู่ทันที'],
      1: ['Later', 'ระบุวันที่'],
    }),
    bedrooms: numbers(
      10,
      isThai ? ['สตูดิโอ', 'ห้องนอน', 'ห้องนอน'] : ['Studio', 'Bedroom', 'Bedrooms'],
    ),
    bathrooms: numbers(9, isThai ? ['ไม่มี', 'ห้องน้ำ', 'ห้องน้ำ'] : ['None', 'Bathroom', 'Bathrooms']),
    extrarooms: numbers(3, isThai ? ['ไม่มี', 'ห้อง', 'ห้อง'] : ['None', 'Room', 'Rooms']),
    priceTypes: entriesOf('priceTypes').map((one) => ({ ...one, code: one.code || 'ASK' })),
    facilities: entriesOf('amenities').slice(0, 4),
    moreFacilities: entriesOf('amenities').slice(4),
    floors: numbers(60, isThai ? ['ชั้นล่าง', 'ชั้น', 'ชั้น'] : ['Ground', 'Floor', 'Floor']),
    ...Object.fromEntries(
      Object.entries(tables).map(([category, table]) => [category, entriesOf(table)]),
    ),
  };
}

/** "Bedok / Upper East Coast (D16)" goes by "D16". */
const codeOf = (name: string, id: string) => /\((\w+)\)$/.exec(name)?.[1] ?? id;

/** The regions with their districts and areas. Singapore is one region. */
export function geoHierarchyOf(world: World) {
  const places = placesOf(world);
  const within = (id: string) => places.filter(({ parentId }) => parentId === id);
  const itemOf = ({ id, name }: { id: string; name: string }) => ({ k: codeOf(name, id), v: name });
  if (world.settings.COUNTRY === 'sg') {
    return { SG: { region: 'Singapore', districts: places.map(itemOf) } };
  }
  const regions = places.filter(({ parentId }) => !parentId);
  return Object.fromEntries(
    regions.map(({ id, name }) => [
      id,
      {
        region: name,
        districts: within(id).map((district) => {
          const areas = within(district.id).map(itemOf);
          return { ...itemOf(district), ...(areas.length > 0 && { areas }) };
        }),
      },
    ]),
  );
}

/** Every district, as a search for places suggests it. */
export const suggestedDistrictsOf = (world: World) =>
  Object.values(geoHierarchyOf(world))
    .flatMap(({ districts }) => districts)
    .map(({ k, v }) => ({
      objectId: k,
      objectType: 'DISTRICT',
      displayType: 'District',
      displayText: v,
    }));
