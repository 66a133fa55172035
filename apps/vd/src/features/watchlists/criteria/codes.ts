import { DEFAULT_PARENT_CODE } from '@vd/kit/selection-list/options';
import { availabilityCodesMap, THREE_PLUS_MONTHS_KEY } from '../listingSearch';

type Codes = readonly string[] | undefined;

const isRealCode = (code: string) => code !== DEFAULT_PARENT_CODE;

/** The codes as one text; nothing when they restrict nothing. */
export function mapArrayCode(codes: Codes, dropsDefault = false) {
  if (!codes?.length || (codes.length === 1 && codes[0] === DEFAULT_PARENT_CODE)) return undefined;
  return (dropsDefault ? codes.filter(isRealCode) : codes).join(',');
}

/** One choice may stand for several codes. */
const mapArray = (codes: Codes) => codes?.flatMap((code) => code.split(','));

export const toNumber = (value?: string | number) => (value ? Number(value) : undefined);

export const mapPropertyTypeCode = (code?: string) =>
  code === DEFAULT_PARENT_CODE ? undefined : code;

/** Rental types are "0" for whole units and "1" for rooms, which have the bedrooms "-1". */
export function mapBeds(bedrooms: Codes, rentalTypes: Codes) {
  const isAny = bedrooms?.[0] === DEFAULT_PARENT_CODE;
  const hasUnits = !!rentalTypes?.includes('0');
  const hasRooms = !!rentalTypes?.includes('1');
  if (hasUnits && hasRooms) {
    return isAny || !bedrooms?.length
      ? undefined
      : [DEFAULT_PARENT_CODE, ...(mapArray(bedrooms) ?? [])].join(',');
  }
  if (isAny && rentalTypes?.[0] === DEFAULT_PARENT_CODE) return undefined;
  if (hasUnits && isAny) return '0,1,2,3,4,5';
  return hasRooms ? DEFAULT_PARENT_CODE : mapArrayCode(bedrooms);
}

/** From when to when a unit may become free. A bound of -1 is open. */
export function mapAvailability(codes: Codes) {
  if (!codes?.length || codes[0] === DEFAULT_PARENT_CODE) return {};
  const ranges = codes.flatMap((code) => availabilityCodesMap[code] ?? []);
  if (codes.length === 1) return { ...ranges[0] };
  const isOpen = ranges.length === 0 || codes.includes(THREE_PLUS_MONTHS_KEY);
  return {
    minAvailabilityFrom:
      ranges.length === 0 ? -1 : Math.min(...ranges.map((range) => range.minAvailabilityFrom)),
    maxAvailabilityTo: isOpen ? -1 : Math.max(...ranges.map((range) => range.maxAvailabilityTo)),
  };
}

/** Each listing feature is a parameter of its own. */
export const mapListingFeatures = (codes: Codes) =>
  Object.fromEntries((mapArray(codes) ?? []).filter(isRealCode).map((code) => [code, true]));
