export const en = {
  highlighted_listings: 'Highlighted listings',
  highlighted_listings_empty: 'Choose the listings that visitors see first.',
  highlighted_listings_nothing: 'You have no active listings yet.',
  view_all_listings: 'View all listings',
  edit_highlighted_listings_error: 'Your listings could not be loaded',
};
