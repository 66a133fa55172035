import { shared } from '../World';
import { chance, daysAgo } from './performance';
import { readTable } from './readTable';

/** A recorded sale of property in Malaysia, by the names that filters use. */
export interface Sale {
  id: string;
  mySector: string;
  state: string;
  city: string;
  projectName: string;
  address: string;
  landedType: 'LANDED' | 'NON-LANDED';
  propertyTypeEnum: string;
  cropType: string | null;
  tenureType: string;
  bedrooms: string | null;
  myNoStorey: number | null;
  floorAreaSqft: number | null;
  landAreaSqft: number;
  contractDate: string;
  transactedPrice: number;
  psf: number;
  qualityFlag: boolean;
}

type Column =
  'sector' | 'state' | 'city' | 'project' | 'street' | 'types' | 'area' | 'price' | 'share';

const soldProjects = readTable<Column>('soldProjects').map((row) => ({
  ...row,
  types: row.types.split(','),
}));

const units = [
  'CONDOMINIUM',
  'APARTMENT',
  'FLAT',
  'SERVICE RESIDENCE',
  'OFFICE',
  'RETAIL UNIT',
  'SHOP UNIT',
];
const crops = ['OIL PALM', 'RUBBER', 'DURIAN'];
const YEARS = 6;

const round = (amount: number, step: number) => Math.round(amount / step) * step;

export const salesOf = shared((): Sale[] =>
  soldProjects.flatMap((project, place) => {
    const isHome = project.sector === 'RESIDENTIAL';
    return Array.from({ length: Number(project.share) * 24 }, (_, index): Sale => {
      const pick = (salt: number) => chance(place * 1000 + index * 7 + salt * 0.37);
      const type = project.types[Math.floor(pick(1) * project.types.length)] ?? '';
      const isUnit = units.includes(type);
      const size = Math.floor(pick(2) * 4); // from a small one to a large one
      const area = round(Number(project.area) * (0.85 + size * 0.1), 10);
      // Some of the old records go further back.
      const age = (index % 25 === 24 ? 12 + pick(3) * 15 : pick(3) * YEARS) * 365;
      const growth = 1.035 ** (-age / 365);
      const price = Number(project.price) * (0.87 + size * 0.09) * growth * (0.94 + pick(4) * 0.12);
      const hasBuilding = project.sector !== 'LAND' && project.sector !== 'AGRICULTURE';
      return {
        id: `${place + 1}-${index + 1}`,
        mySector: project.sector,
        state: project.state,
        city: project.city,
        projectName: project.project,
        address: isUnit
          ? `${project.project}, LEVEL ${1 + Math.floor(pick(5) * 28)}`
          : `${1 + Math.floor(pick(5) * 90)}, ${project.street}`,
        landedType: isUnit ? 'NON-LANDED' : 'LANDED',
        propertyTypeEnum: type.replace(/[\s-]/g, '_'),
        cropType:
          project.sector === 'AGRICULTURE'
            ? (crops[Math.floor(pick(6) * crops.length)] ?? null)
            : null,
        tenureType: place % 3 === 0 ? 'LEASEHOLD' : 'FREEHOLD',
        bedrooms: isHome ? String(1 + size + (isUnit ? 0 : 2)) : null,
        myNoStorey: hasBuilding && !isUnit ? 1 + Math.floor(pick(7) * 3) : null,
        floorAreaSqft: hasBuilding ? area : null,
        landAreaSqft: area,
        contractDate: daysAgo(20 + Math.floor(age)),
        transactedPrice: round(price, 1000),
        psf: Math.round(price / area),
        qualityFlag: index % 40 !== 39,
      };
    });
  }),
);

/** The value below which a share of all values lies. */
export function percentile(values: number[], share: number) {
  const sorted = [...values].sort((one, other) => one - other);
  return sorted[Math.floor((sorted.length - 1) * share)] ?? null;
}

export const medianOf = (sales: Sale[], field: 'transactedPrice' | 'psf') =>
  percentile(
    sales.map((sale) => sale[field]),
    0.5,
  );

/** Sales by project, under a key that no two projects share. */
export function byProject(sales: Sale[]) {
  const projects = new Map<string, Sale[]>();
  for (const sale of sales) {
    const key = [sale.state, sale.city, sale.projectName].join();
    projects.set(key, [...(projects.get(key) ?? []), sale]);
  }
  return [...projects.values()];
}
