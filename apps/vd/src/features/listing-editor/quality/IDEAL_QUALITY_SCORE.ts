import type { Country } from '@vd/base/constants/markets';
import { readTable } from '../rules/tables/readTable';
import { rowsOf } from '../rules/tables/rowsOf';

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
