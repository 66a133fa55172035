import type { en } from './en';

export const th: Omit<typeof en, 'map_marker_one'> = {
  active_listings: 'ประกาศที่เผยแพร่อยู่',
  active_listings_empty: 'คุณไม่มีประกาศแบบนี้ในพื้นที่นี้',
  active_listings_open_map: 'เปิดแผนที่',
  residential: 'ที่อยู่อาศัย',
  commercial: 'เชิงพาณิชย์',
  sale: 'ขาย',
  rent: 'เช่า',
  regions: 'โซน',
  all_regions: 'ทุกโซน',
  map_marker: '{{count}} ประกาศ',
  map_minimize: 'ปิดแผนที่',
  map_zoom_in: 'ซูมเข้า',
  map_zoom_out: 'ซูมออก',
};
