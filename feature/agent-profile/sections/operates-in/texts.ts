export const en = {
  operates_in: 'Works in',
  operates_in_regions: 'Regions',
  operates_in_hdb_estates: 'HDB estates',
};

export const th: typeof en = {
  operates_in: 'พื้นที่ทำงาน',
  operates_in_regions: 'โซน',
  operates_in_hdb_estates: 'ย่าน HDB',
};
