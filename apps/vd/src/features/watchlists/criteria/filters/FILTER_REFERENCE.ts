import type { Country, SupportedLocale } from '@vd/base/constants/markets';
import { numberWithCommas } from '@vd/base/utilities/numbers';
import type { Option } from '@vd/kit/selection-list/options';
import { FILTER_DEFAULT_SELECTION_CODE } from '../../listingSearch';
import type { OptionNode } from '../optionLists';

/** Commercial property has sizes, terms and furnishing of its own. */
interface ByMarket {
  RESIDENTIAL: readonly Option[];
  COMMERCIAL: readonly Option[];
}

/** The choices of the filters, unless the service brings its own. */
export interface FilterReference {
  SALE_PRICE: readonly Option[];
  RENT_PRICE: readonly Option[];
  SALE_PSF: readonly Option[];
  RENT_PSF: readonly Option[];
  RENTAL_TYPE: readonly Option[];
  BUILT_YEAR: readonly Option[];
  DISTANCE: readonly Option[];
  LAND_SIZE: readonly Option[];
  /** The groups of both markets, with their types below them. */
  PROPERTY_TYPE: readonly OptionNode[];
  BEDROOM: readonly Option[];
  BATHROOM: readonly Option[];
  FLOOR_LEVEL: readonly Option[];
  LISTING_FEATURES: readonly Option[];
  AVAILABILITY: readonly Option[];
  UNIT_FEATURES: readonly Option[];
  DISTANCE_TO_MRT: readonly Option[];
  PROJECT_FEATURES: readonly Option[];
  LISTED_ON: readonly Option[];
  PROPERTY_UNIT_TYPE: readonly Option[];
  FLOOR_SIZE: ByMarket;
  LEASE_TERM: ByMarket;
  TENURE: ByMarket;
  FURNISHING: ByMarket;
}

type Pair = readonly [code: string, description: string];

const options = (...pairs: Pair[]): Option[] =>
  pairs.map(([code, description]) => ({ code, description }));

/** Amounts from the first to the last of the limits, each stretch in steps of its own. */
const amounts = (start: number, ...stretches: (readonly [step: number, end: number])[]) => {
  const found = [start];
  for (const [step, end] of stretches) {
    for (let next = (found.at(-1) ?? start) + step; next <= end; next += step) found.push(next);
  }
  return found.map((amount) => ({ code: String(amount), description: numberWithCommas(amount) }));
};

const counted = (name: string, amount: number) =>
  Array.from({ length: amount }, (_, index) => ({
    code: String(index + 1),
    description: `${index + 1} ${name}`,
  }));

const years = () => {
  // Projects are sold some years before they stand.
  const last = new Date().getFullYear() + 5;
  return Array.from({ length: last - 1969 }, (_, index) => String(last - index)).map((year) => ({
    code: year,
    description: year,
  }));
};

const group = (code: string, description: string, ...types: Pair[]): OptionNode => ({
  code,
  description,
  children: options(...types),
});

const furnishing = options(
  ['UNFUR', 'Unfurnished'],
  ['PART', 'Partially furnished'],
  ['FULL', 'Fully furnished'],
);
const leaseTerms = options(
  ['FLEX', 'Flexible'],
  ['L1Y', '1 year'],
  ['L2Y', '2 years'],
  ['L3Y', '3 years'],
);

const common = {
  RENTAL_TYPE: options(['0', 'Entire unit'], ['1', 'Room']),
  BUILT_YEAR: years(),
  DISTANCE: options(
    ['0.5', '500 m (6 min walk)'],
    ['1', '1 km (12 min walk)'],
    ['2', '2 km (25 min walk)'],
    ['3', '3 km (5 min drive)'],
    ['5', '5 km (10 min drive)'],
  ),
  BEDROOM: [{ code: '0', description: 'Studio' }, ...counted('bedrooms', 10)],
  BATHROOM: counted('bathrooms', 10),
  FLOOR_LEVEL: options(
    ['GRND', 'Ground floor'],
    ['LOW', 'Low floor'],
    ['MID', 'Middle floor'],
    ['HIGH', 'High floor'],
    ['PENT', 'Penthouse'],
  ),
  LISTING_FEATURES: options(
    ['withVideos', 'With video'],
    ['withVirtualTours', 'With virtual tour'],
    ['withFloorplans', 'With floor plan'],
  ),
  AVAILABILITY: options(
    ['0', 'Ready to move in'],
    ['1', 'Within 1 month'],
    ['2', 'In 1 to 2 months'],
    ['3', 'In 2 to 3 months'],
    ['3+', 'In more than 3 months'],
  ),
  DISTANCE_TO_MRT: options(
    [FILTER_DEFAULT_SELECTION_CODE, 'Any'],
    ['0.25', 'Within 250 m'],
    ['0.5', 'Within 500 m'],
    ['0.75', 'Within 750 m'],
    ['1', 'Within 1 km'],
  ),
  PROJECT_FEATURES: options(
    ['SWI', 'Swimming pool'],
    ['GYM', 'Gym'],
    ['PLAYG', 'Playground'],
    ['BBQP', 'Barbecue pits'],
    ['SAUNA', 'Sauna'],
    ['SEC', '24-hour security'],
    ['COPK', 'Covered car park'],
  ),
  LISTED_ON: options(
    [FILTER_DEFAULT_SELECTION_CODE, 'Any time'],
    ['1', 'Today'],
    ['3', 'Past 3 days'],
    ['7', 'Past 7 days'],
    ['14', 'Past 14 days'],
    ['30', 'Past 30 days'],
  ),
  PROPERTY_UNIT_TYPE: options(
    ['INT', 'Intermediate'],
    ['CORNR', 'Corner lot'],
    ['ENDL', 'End lot'],
    ['DUPLX', 'Duplex'],
    ['PENTH', 'Penthouse'],
  ),
  FLOOR_SIZE: {
    RESIDENTIAL: amounts(300, [100, 1000], [250, 3000], [1000, 10_000]),
    COMMERCIAL: amounts(200, [200, 1000], [1000, 10_000], [10_000, 50_000]),
  },
  LEASE_TERM: { RESIDENTIAL: leaseTerms, COMMERCIAL: leaseTerms },
  FURNISHING: {
    RESIDENTIAL: furnishing,
    COMMERCIAL: options(['UNFUR', 'Bare'], ['PART', 'Partially fitted'], ['FULL', 'Fully fitted']),
  },
};

const tenuresOfSingapore = options(
  ['F', 'Freehold'],
  ['L99', '99-year leasehold'],
  ['L999', '999-year leasehold'],
);
const tenuresOfMalaysia = options(['F', 'Freehold'], ['L', 'Leasehold']);

const singapore: FilterReference = {
  ...common,
  SALE_PRICE: amounts(200_000, [100_000, 2_000_000], [500_000, 5_000_000], [5_000_000, 30_000_000]),
  RENT_PRICE: amounts(500, [500, 5000], [1000, 10_000], [5000, 30_000]),
  SALE_PSF: amounts(200, [200, 2000], [500, 5000]),
  RENT_PSF: amounts(1, [1, 10], [5, 30]),
  LAND_SIZE: amounts(1000, [500, 5000], [2500, 20_000]),
  UNIT_FEATURES: options(
    ['ARCON', 'Air conditioning'],
    ['BAL', 'Balcony'],
    ['CITV', 'City view'],
    ['CORN', 'Corner unit'],
    ['HFLO', 'High floor'],
    ['POOLV', 'Pool view'],
    ['RENO', 'Renovated'],
    ['SEAV', 'Sea view'],
  ),
  TENURE: { RESIDENTIAL: tenuresOfSingapore, COMMERCIAL: tenuresOfSingapore },
  PROPERTY_TYPE: [
    {
      code: 'residential',
      description: '',
      children: [
        group(
          'H',
          'HDB',
          ['3A', '3-Room Flat'],
          ['4A', '4-Room Flat'],
          ['5I', '5-Room Flat'],
          ['EA', 'Executive Apartment'],
          ['EM', 'Executive Maisonette'],
        ),
        group(
          'N',
          'Condo',
          ['CONDO', 'Condominium'],
          ['APT', 'Apartment'],
          ['EXCON', 'Executive Condominium'],
        ),
        group(
          'L',
          'Landed',
          ['TERRA', 'Terrace House'],
          ['SEMI', 'Semi-Detached House'],
          ['BUNG', 'Bungalow'],
        ),
      ],
    },
    {
      code: 'commercial',
      description: '',
      children: [
        group('O', 'Office', ['OFF', 'Office']),
        group('S', 'Retail', ['SHOP', 'Shop']),
        group(
          'F',
          'Industrial',
          ['FAC', 'Factory'],
          ['LIGHT', 'Light Industrial'],
          ['WAR', 'Warehouse'],
        ),
        group('G', 'Land', ['CLAND', 'Commercial Land'], ['CBLOC', 'Commercial Block']),
      ],
    },
  ],
};

const malaysia: FilterReference = {
  ...common,
  SALE_PRICE: amounts(100_000, [50_000, 1_000_000], [500_000, 5_000_000], [5_000_000, 30_000_000]),
  RENT_PRICE: amounts(500, [250, 3000], [1000, 10_000], [5000, 30_000]),
  SALE_PSF: amounts(100, [100, 1000], [500, 3000]),
  RENT_PSF: amounts(1, [1, 10], [5, 30]),
  LAND_SIZE: amounts(1000, [1000, 5000], [5000, 40_000]),
  UNIT_FEATURES: options(
    ['AIRC', 'Air conditioning'],
    ['BALC', 'Balcony'],
    ['CITV', 'City view'],
    ['CORN', 'Corner unit'],
    ['HFLO', 'High floor'],
    ['POOLV', 'Pool view'],
    ['RENO', 'Renovated'],
    ['SEAV', 'Sea view'],
  ),
  TENURE: { RESIDENTIAL: tenuresOfMalaysia, COMMERCIAL: tenuresOfMalaysia },
  PROPERTY_TYPE: [
    {
      code: 'residential',
      description: '',
      children: [
        group(
          'N',
          'Condo / Apartment',
          ['CONDO', 'Condominium'],
          ['APT', 'Apartment'],
          ['FLAT', 'Flat'],
          ['SRES', 'Service Residence'],
        ),
        group(
          'L',
          'Landed House',
          ['TERRA', 'Terrace House'],
          ['SEMI', 'Semi-Detached House'],
          ['BUNG', 'Bungalow'],
        ),
        group('D', 'Land', ['RLAND', 'Residential Land'], ['BLAND', 'Bungalow Land']),
      ],
    },
    {
      code: 'commercial',
      description: '',
      children: [
        group(
          'O',
          'Office',
          ['OFF', 'Office'],
          ['SOHO', 'SoHo'],
          ['SOFO', 'SoFo'],
          ['SOVO', 'SoVo'],
        ),
        group('S', 'Retail', ['SHOP', 'Shop'], ['SHOPO', 'Shop Office'], ['RTLSP', 'Retail Space']),
        group(
          'F',
          'Industrial',
          ['FAC', 'Factory'],
          ['LIGHT', 'Light Industrial'],
          ['WAR', 'Warehouse'],
        ),
        group(
          'G',
          'Land',
          ['CLAND', 'Commercial Land'],
          ['ILAND', 'Industrial Land'],
          ['ALAND', 'Agricultural Land'],
        ),
      ],
    },
  ],
};

/** Thailand has no criteria form. */
const thailand: Partial<FilterReference> = {};

export const FILTER_REFERENCE_SOURCE: Record<
  Country,
  Record<SupportedLocale, Partial<FilterReference>>
> = {
  sg: { en: singapore, th: singapore },
  my: { en: malaysia, th: malaysia },
  th: { en: thailand, th: thailand },
};
