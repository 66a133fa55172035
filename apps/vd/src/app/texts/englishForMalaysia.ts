import type { Texts } from '@vd/base/texts/Texts';

/** What Malaysia calls by other names than Singapore. */
export const texts: Texts = {
  'adjust_price_modal.priceLabel': 'RM',
  'trendwell.search_by_mrt_title': 'Search by train station',
  'trendwell.search_by_area': 'Search by town',
  'trendwell.filter.distance_to_mrt': 'Distance to train station',
  'trendwell.filter.floor_size': 'Built-up size',
};
