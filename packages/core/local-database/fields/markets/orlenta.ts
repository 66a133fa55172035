import type { Market } from '../FieldConfig';
import { malaysia } from './malaysia';

/** The other brand of the same market. */
export const orlenta: Market = {
  previewUrl: '/preview/listing/{{listingId}}',
  fieldsConfig: malaysia.fieldsConfig,
};
