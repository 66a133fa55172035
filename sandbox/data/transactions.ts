import { shared, type World } from '../World';
import { listingsOf } from './listings';
import { chance, daysAgo } from './performance';
import { type Project, projectsOf } from './places';

const years = 5;
const salesPerProject = 240;
const rentalsPerProject = 180;

/** Rooms and areas, one for each stack of a building or type of flat. */
const condoTypes = [
  { bedrooms: '1', bathrooms: 1, areaSqft: 506 },
  { bedrooms: '2', bathrooms: 1, areaSqft: 689 },
  { bedrooms: '2', bathrooms: 2, areaSqft: 786 },
  { bedrooms: '3', bathrooms: 2, areaSqft: 1076 },
  { bedrooms: '3', bathrooms: 3, areaSqft: 1184 },
  { bedrooms: '4', bathrooms: 3, areaSqft: 1690 },
];
const flatTypes = [
  { flatTypeName: '3 ROOM', bedrooms: '2', bathrooms: 2, areaSqft: 721 },
  { flatTypeName: '4 ROOM', bedrooms: '3', bathrooms: 2, areaSqft: 990 },
  { flatTypeName: '5 ROOM', bedrooms: '3', bathrooms: 2, areaSqft: 1205 },
];
const houseTypes = [
  { bedrooms: '4', bathrooms: 3, areaSqft: 2100 },
  { bedrooms: '5', bathrooms: 4, areaSqft: 3100 },
];

const twoDigits = (count: number) => String(count).padStart(2, '0');

function homeOf(project: Project, seed: number) {
  const pick = <T>(list: readonly T[]) => list[Math.floor(chance(seed) * list.length)] as T;
  const number = Number(/^\d+/.exec(project.address)?.[0] ?? 1);
  const floor = 1 + Math.floor(chance(seed + 0.3) * project.floors);
  if (project.typeGroup === 'HDB') {
    const lowest = 1 + 3 * Math.floor((floor - 1) / 3);
    return {
      ...pick(flatTypes),
      buildingNumber: String(number),
      storey: `${twoDigits(lowest)} TO ${twoDigits(lowest + 2)}`,
    };
  }
  if (project.typeGroup === 'LANDED') {
    return { ...pick(houseTypes), buildingNumber: String(number + 2 * Math.floor(seed % 12)) };
  }
  const type = pick(condoTypes);
  return {
    ...type,
    buildingNumber: String(number + 2 * (condoTypes.indexOf(type) % 2)),
    floor: twoDigits(floor),
    stack: twoDigits(condoTypes.indexOf(type) + 1),
  };
}

const neighbourNames = [
  'Amber Shore',
  'Coral Court',
  'The Lanterns',
  'Meridian Loft',
  'Cassia Hill',
  'Kingfisher Residences',
  'Orchid Gate',
  'Tembusu Point',
  'Straits Haven',
  'Lotus Bay',
  'Saraca Heights',
  'Banyan Terrace',
];
const neighbours = 3;

/** Projects of the same kind down the road, of which only the transactions are known. */
const neighboursOf = (project: Project) =>
  Array.from({ length: neighbours }, (_, index) => {
    const number = Number(/^\d+/.exec(project.address)?.[0] ?? 1) + 14 + 6 * index;
    const address = project.address.replace(/^[\d/-]+/, String(number));
    const name = neighbourNames[(project.id * neighbours + index) % neighbourNames.length];
    return {
      ...project,
      id: 100 * project.id + index,
      name: project.typeGroup === 'HDB' ? address : (name ?? address),
      address,
      lat: project.lat + 0.0021 * (neighbours - index),
      lon: project.lon + 0.0013 * index,
      completionYear: project.completionYear + index - 1,
    };
  });

const tenureWords: Record<string, string> = { F: 'FREEHOLD', L: 'LEASEHOLD' };
const literals: Record<string, string> = { HDB: 'HDB', LANDED: 'Terrace House' };

/** What a square foot costs today: as in a listing of the project, where there is one for sale. */
function askedPsf(world: World, { name, typeGroup }: Project) {
  const listing = listingsOf(world).find((one) => one.name === name && one.type === 'SALE');
  const usual = typeGroup === 'HDB' ? 610 : 1850;
  return listing ? listing.price / listing.area : usual;
}

/** Of a project that has none for sale, `like` tells the prices. */
function recordsOf(world: World, project: Project, isRental: boolean, like = project) {
  const all = isRental ? rentalsPerProject : salesPerProject;
  const count = like === project ? all : all / 4;
  const monthly = project.typeGroup === 'HDB' ? 0.0056 : 0.0027;
  const psfToday = askedPsf(world, like) * (isRental ? monthly : 1);
  const street = project.address.replace(/^[\d/-]+ /, '');
  const literal = literals[project.typeGroup] ?? project.propertyType;
  const tenure = project.typeGroup === 'HDB' ? 'L' : project.tenure;
  return Array.from({ length: count }, (_, index) => {
    const seed = project.id * 7 + index * (isRental ? 1.7 : 1.3);
    const home = homeOf(project, seed);
    const age = (index + chance(seed + 0.6)) / count;
    const growth = 1 - 0.16 * age + 0.08 * (chance(seed + 0.9) - 0.5);
    const step = isRental ? 50 : 1000;
    const transactedPrice = Math.round((psfToday * growth * home.areaSqft) / step) * step;
    const psf = Number((transactedPrice / home.areaSqft).toFixed(isRental ? 2 : 0));
    const lowestArea = Math.floor(home.areaSqft / 100) * 100;
    const { buildingNumber, bedrooms, bathrooms, areaSqft, ...unit } = home;
    const unitNumber = 'stack' in unit && !isRental ? ` #${unit.floor}-${unit.stack}` : '';
    return {
      id: `${isRental ? 'R' : 'S'}${project.id}-${index + 1}`,
      projectName: project.name,
      propertyIdVando: project.id,
      postalCode: project.postalCode,
      contractDate: daysAgo(age * years * 365),
      transactedPrice,
      psf,
      areaSqft,
      bedrooms,
      // Rentals are recorded without the unit.
      ...(isRental
        ? {
            psfMin: Number((transactedPrice / (lowestArea + 100)).toFixed(2)),
            areaSqftMin: lowestArea,
            areaSqftMax: lowestArea + 100,
          }
        : { ...unit, bathrooms, buildingNumber }),
      address: `${buildingNumber} ${street}${unitNumber}`.toUpperCase(),
      streetName: street,
      tenureType: world.dialect === 'texts' ? tenureWords[tenure] : tenure,
      tenureYears: project.tenure === 'L' ? 99 : undefined,
      completionYear: project.completionYear,
      districtCode: /D\d+/.exec(project.district)?.[0],
      hdbEstateCode: project.typeGroup === 'HDB' ? project.places[0]?.id : undefined,
      hdbEstateName: project.typeGroup === 'HDB' ? project.district.split(' /')[0] : undefined,
      propertyTypeLiteral: literal,
      propertyTypeEnum: literal.toUpperCase().replace(/[ -]/g, '_'),
      saleType: 'RESALE',
      latitude: project.lat,
      longitude: project.lon,
    };
  });
}

const ofProjects = (isRental: boolean) => (world: World) =>
  projectsOf(world)
    .filter(({ typeGroup }) => ['HDB', 'CONDO', 'LANDED'].includes(typeGroup))
    .flatMap((project) => [
      ...recordsOf(world, project, isRental),
      ...neighboursOf(project).flatMap((one) => recordsOf(world, one, isRental, project)),
    ]);

/** What homes were sold for in the last five years. */
export const recordedSalesOf = shared(ofProjects(false));
export const recordedRentalsOf = shared(ofProjects(true));

export type TransactionRecord = ReturnType<typeof recordsOf>[number];
