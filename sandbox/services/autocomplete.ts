import { query } from '../checks';
import { agenciesOf } from '../data/agencies';
import { klangValley, placesOf, placeWithParents, projectsOf, writtenId } from '../data/places';
import { referencesOf } from '../data/references';
import type { Routes, World } from '../World';

const levelNames = { 300: 'State', 500: 'District', 600: 'City', 700: 'Township' };

interface Found {
  displayText: { en: string };
  displayDescription?: { en: string };
}

const agencies = (world: World) =>
  agenciesOf(world).map(({ id, name, ceaLicenseNo }) => ({
    objectId: String(id),
    objectType: 'agency',
    displayText: { en: name },
    meta: { licenseId: ceaLicenseNo },
  }));

function projects(
  world: World,
  excludedTypes: string[],
  excludedStates: string[],
  language: 'en' | 'th',
) {
  const kinds = referencesOf(world).filter(({ table }) => table === 'propertySubtypes');
  return projectsOf(world)
    .filter(({ typeGroup, state }) => {
      return !excludedTypes.includes(typeGroup) && !excludedStates.includes(state);
    })
    .map(({ id, name, address, district, propertyType }) => ({
      id,
      objectType: 'PROPERTY',
      displayText: { en: name },
      displayDescription: { en: `${address}, ${district}` },
      displayType: kinds.find(({ en }) => en === propertyType)?.[language] || propertyType,
    }));
}

function places(world: World, excludedStates: string[]) {
  return placesOf(world).flatMap((place) => {
    const line = placeWithParents(world, place.id);
    if (line.some(({ name }) => excludedStates.includes(name))) return [];
    return {
      id: writtenId(place.id),
      displayText: { en: place.name },
      displayDescription: { en: line.at(-2)?.name ?? '' },
      displayType: levelNames[place.level],
      meta: {
        location: Object.fromEntries(line.map(({ level, id }) => [`level${level}`, writtenId(id)])),
      },
    };
  });
}

export const routes: Routes = (app, world) => {
  app.get('/v2/search', (c) => {
    const given = query(c, 'marketplace', 'objectType', 'query', 'limit');
    const excludedTypes = given.propertyTypeGroupExclude?.split(',') ?? [];
    const excludedStates = given.excludeStateGroup === 'kv' ? klangValley : [];
    const language = c.req.header('accept-language') === 'th-TH' ? 'th' : 'en';
    const searches: Partial<Record<string, () => Found[]>> = {
      agency: () => agencies(world),
      PROPERTY: () => projects(world, excludedTypes, excludedStates, language),
      'state,city,township': () => places(world, excludedStates),
    };
    const found = searches[given.objectType]?.() ?? [];
    // Projects are found by their place, too.
    const isByPlace = given.objectType === 'PROPERTY';
    const textOf = ({ displayText, displayDescription }: Found) =>
      `${displayText.en} ${isByPlace ? displayDescription?.en : ''}`.toLowerCase();
    const text = given.query.toLowerCase();
    return c.json(found.filter((one) => textOf(one).includes(text)).slice(0, Number(given.limit)));
  });
};
