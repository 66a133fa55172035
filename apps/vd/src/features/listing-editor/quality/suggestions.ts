import type { Country } from '@vd/base/constants/markets';
import type { ListingDocument } from '../document/ListingDocument';
import { readTable, rowsOf } from '../rules/tables/readTable';
import { minFloorSizeValidation } from '../validation/minFloorSizeValidation';

/** What would raise the score of a listing most, the best first. */
export function getTopSuggestionOfHighestWeight(
  criteria: readonly QualityCriterion[],
  market: Country,
  scores: Readonly<Partial<Record<string, number>>>,
  propertyTypeGroup: string | null | undefined,
  count = 3,
) {
  const isConcerned = ({ property_type_group: groups }: QualityCriterion) =>
    propertyTypeGroup === null ||
    groups.length === 0 ||
    (propertyTypeGroup !== undefined && groups.includes(propertyTypeGroup));
  return (criteria.length > 0 ? criteria : IDEAL_QUALITY_SCORE[market])
    .filter((criterion) => scores[criterion.key] === 0 && isConcerned(criterion))
    .sort((one, other) => other.weight - one.weight)
    .slice(0, count);
}

/** What a listing has to say or show to meet a criterion, as far as the app can tell. */
const isMet: Record<string, (listing: ListingDocument) => unknown> = {
  '3_user_photos': ({ media }) => (media?.listing?.length ?? 0) >= 3,
  '1_user_photo': ({ media }) => media?.listing?.length,
  videos_or_virtual_tours: ({ media }) =>
    media?.listingVideos?.length || media?.listingVirtualTours?.length,
  description: ({ localizedDescription }) => localizedDescription,
  floorplans: ({ media }) => media?.listingFloorplans?.length || media?.propertyFloorplans?.length,
  property: ({ property }) => property?.id,
  location: ({ location }) => location?.postalCode,
  price: ({ price }) => price?.value || price?.type,
  floorarea: ({ sizes }) => sizes?.floorArea?.[0]?.value,
  unit_features: ({ propertyUnit, isCommercial }) => isCommercial || propertyUnit?.features?.length,
  furnishing: ({ propertyUnit, isCommercial }) => isCommercial || propertyUnit?.furnishing,
  bathrooms: ({ sizes, isCommercial }) => isCommercial || sizes?.bathrooms?.value,
  min_psu: (listing) => !listing.price?.value || minFloorSizeValidation(listing),
};

/** Which criteria a listing meets (1) and which it does not (0). */
export const scoresOf = (listing: ListingDocument) =>
  Object.fromEntries(
    Object.entries(isMet).map(([key, isRight]) => [key, isRight(listing) ? 1 : 0]),
  );

/** One thing that makes a listing better. */
export interface QualityCriterion {
  key: string;
  weight: number;
  /** Where the agent does it: "location", "detail" or "media". */
  step: string;
  field: string | null;
  /** The groups of property that it concerns; none stands for all. */
  property_type_group: string[];
}

const rows = readTable(`
markets | key                     | weight | step     | field      | groups
        | 3_user_photos           | 20     | media    |            |
        | 1_user_photo            | 1      | media    |            |
        | videos_or_virtual_tours | 5      | media    |            |
        | description             | 5      | detail   |            |
sg my   | floorplans              | 5      | media    | floorplans |
        | landarea                | 3      | detail   |            | L D
        | furnishing              | 5      | detail   |            |
        | property                | 1      | location |            |
        | property_photo          | 1      | media    |            |
        | location                | 15     | location |            |
        | price                   | 1      | detail   |            |
        | bedrooms                | 5      | detail   |            |
        | bathrooms               | 3      | detail   |            |
        | floorarea               | 5      | detail   |            |
sg      | unit_number             | 1      | detail   |            |
        | unit_features           | 5      | detail   |            |
        | minPrice                | 15     | detail   |            |
        | min_psu                 | 20     | detail   |            |
`);

const criteriaOf = (market: Country): QualityCriterion[] =>
  rowsOf(rows, market).map(({ key = '', weight, step = '', field, groups }) => ({
    key,
    weight: Number(weight),
    step,
    field: field || null,
    property_type_group: groups ? groups.split(' ') : [],
  }));

/** What counts as long as the service has not said it. */
export const IDEAL_QUALITY_SCORE = {
  sg: criteriaOf('sg'),
  my: criteriaOf('my'),
  th: criteriaOf('th'),
};
