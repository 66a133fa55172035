export const en = {
  'tabs.market': 'Market',
  'tabs.recommendations': 'Recommendations',
  'tabs.statistics': 'Statistics',
  'competing_listings.title': 'Competing listings',
  'competing_listings.info_modal.title': 'About competing listings',
  'competing_listings.info_modal.description':
    'Competing listings are active listings that a potential buyer may consider when viewing yours, matched by shared attributes such as property type, floor size, and location within a 2km radius.',
  'competing_listings.your_listing_in_block': 'Your listing is in this block',
  'competing_listings.select_pin_prompt': 'Select a pin to see listings in that block',
  'competing_listings.count_competing_listing': '{{count}} competing listing in',
  'competing_listings.count_competing_listings': '{{count}} competing listings in',
  'competing_listings.see_count_listings': 'See {{count}} listings',
  'competing_listings.see_all_count_listings': 'See all {{count}} listings',
};
