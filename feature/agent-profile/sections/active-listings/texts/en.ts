export const en = {
  active_listings: 'Active listings',
  active_listings_empty: 'You have no such listings here.',
  active_listings_open_map: 'Open the map',
  residential: 'Residential',
  commercial: 'Commercial',
  sale: 'Sale',
  rent: 'Rent',
  regions: 'Regions',
  all_regions: 'All regions',
  map_minimize: 'Close the map',
  map_zoom_in: 'Zoom in',
  map_zoom_out: 'Zoom out',
};
