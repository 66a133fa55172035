import { shared, type World } from '../World';
import { listingsOf } from './listings';
import { readTable } from './readTable';

/** 300 is a state, 500 a district, 600 a city, 700 a township. */
type Level = '300' | '500' | '600' | '700';

export interface Place {
  id: string;
  level: Level;
  name: string;
  parentId?: string;
}

/** A building or development. */
export interface Project {
  id: number;
  name: string;
  address: string;
  district: string;
  state: string;
  postalCode: string;
  lat: number;
  lon: number;
  /** H public housing, N condominium, L landed, C commercial. */
  group: string;
  /** The same as the search names it, such as "CONDO". */
  typeGroup: string;
  propertyType: string;
  places: Place[];
  tenure: string;
  floors: number;
  completionYear: number;
  isBumiLot: boolean;
  developer: string;
}

const levels: Record<string, Level[]> = { sg: ['500'], my: ['300', '600'], th: ['300', '600'] };
const typeGroups: Record<string, string> = { H: 'HDB', N: 'CONDO', L: 'LANDED', C: 'COMMERCIAL' };

/** Most places go by words, some by numbers. */
const numbers: Partial<Record<string, string>> = { Penang: '307', Georgetown: '30712' };
const idOf = (name: string) => numbers[name] ?? name.toLowerCase().replace(/[^a-z\d]+/g, '-');

/** As the services for places write an id. */
export const writtenId = (id: string) => Number(id) || id;

function projects(world: World): Project[] {
  const market = world.settings.COUNTRY;
  const byName = new Map(listingsOf(world).map((listing) => [listing.name, listing]));
  return [...byName.values()].map((one, index) => {
    const names = market === 'sg' ? [one.district] : [one.region, one.district];
    const places = names.map((name, depth) => ({
      id: idOf(name),
      level: levels[market]?.[depth] ?? '300',
      name,
      ...(depth > 0 && { parentId: idOf(one.region) }),
    }));
    return {
      id: 3001 + index,
      name: one.name,
      address: one.address,
      district: one.district,
      state: one.region,
      postalCode: one.postalCode,
      lat: one.lat,
      lon: one.lon,
      group: one.group,
      typeGroup: typeGroups[one.group] ?? 'OTHERS',
      propertyType: one.propertyType,
      places,
      tenure: index % 3 ? 'F' : 'L',
      floors: one.group === 'L' ? 2 : 12 + (index % 20),
      completionYear: 2000 + (index % 24),
      isBumiLot: index % 5 === 4,
      developer: 'Harbour Land',
    };
  });
}

/** The projects of a market, where its agents have listings. */
export const projectsOf = shared(projects);

/** The places of a market: those in which its projects lie, and some more. */
export const placesOf = shared((world): Place[] => {
  const others = readTable<'market' | 'level' | 'name' | 'parent'>('places')
    .filter(({ market }) => market === world.settings.COUNTRY)
    .map(({ level, name, parent }) => ({
      id: idOf(name),
      level: level as Level,
      name,
      ...(parent && { parentId: idOf(parent) }),
    }));
  const places = [...projectsOf(world).flatMap((project) => project.places), ...others];
  return [...new Map(places.map((place) => [place.id, place])).values()];
});

/** A place and all in which it lies, the largest first. */
export function placeWithParents(world: World, id: string | undefined): Place[] {
  const place = placesOf(world).find((one) => one.id === id);
  return place ? [...placeWithParents(world, place.parentId), place] : [];
}

/** The states around the capital of Malaysia. */
export const klangValley = ['Kuala Lumpur', 'Selangor', 'Putrajaya'];
