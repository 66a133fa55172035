import type { Texts } from '@vd/base/texts/Texts';

/** What Thailand calls by other names than Singapore. */
export const texts: Texts = {
  'adjust_price_modal.priceLabel': '฿',
  floor_per_size: '{value} per sqm',
  'min.psf': 'Min price per sqm',
  'max.psf': 'Max price per sqm',
  'trendwell.search_by_mrt_title': 'Search by train station',
  'trendwell.search_by_state': 'Search by province',
  // Watchlists cannot be created here.
  'trendwell.no_watchlists_description': 'Your watchlists will appear here.',
  'trendwell.introducing_trendwell_description':
    'Hear about every new listing that matches what your clients look for.',
};
