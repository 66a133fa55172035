export const en = {
  operates_in: 'Works in',
  operates_in_regions: 'Regions',
  operates_in_hdb_estates: 'HDB estates',
};
