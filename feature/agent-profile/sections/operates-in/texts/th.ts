import type { en } from './en';

export const th: typeof en = {
  operates_in: 'พื้นที่ทำงาน',
  operates_in_regions: 'โซน',
  operates_in_hdb_estates: 'ย่าน HDB',
};
