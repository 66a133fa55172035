import type { en } from './en';

export const th: Record<keyof typeof en, string> = {
  'tabs.market': 'ตลาด',
  'tabs.recommendations': 'คำแนะนำ',
  'tabs.statistics': 'สถิติ',
  'competing_listings.title': 'ประกาศคู่แข่ง',
  'competing_listings.info_modal.title': 'เกี่ยวกับประกาศคู่แข่ง',
  'competing_listings.info_modal.description':
    'ประกาศคู่แข่งคือประกาศที่ยังใช้งานอยู่ซึ่งผู้ซื้ออาจพิจารณาเมื่อดูประกาศของคุณ โดยจับคู่จากลักษณะที่ตรงกัน เช่น ประเภทอสังหาริมทรัพย์ ขนาดพื้นที่ และทำเลในรัศมี 2 กม.',
  'competing_listings.your_listing_in_block': 'ประกาศของคุณอยู่ในอาคารนี้',
  'competing_listings.select_pin_prompt': 'เลือกหมุดเพื่อดูประกาศในอาคารนั้น',
  'competing_listings.count_competing_listing': '{{count}} ประกาศคู่แข่งใน',
  'competing_listings.count_competing_listings': '{{count}} ประกาศคู่แข่งใน',
  'competing_listings.see_count_listings': 'ดู {{count}} ประกาศ',
  'competing_listings.see_all_count_listings': 'ดูทั้งหมด {{count}} ประกาศ',
};
