import type { en } from './en';

export const th: typeof en = {
  highlighted_listings: 'ประกาศเด่น',
  highlighted_listings_empty: 'เลือกประกาศที่ผู้เข้าชมจะเห็นเป็นอันดับแรก',
  highlighted_listings_nothing: 'คุณยังไม่มีประกาศที่เผยแพร่อยู่',
  view_all_listings: 'ดูประกาศทั้งหมด',
  edit_highlighted_listings_error: 'โหลดประกาศของคุณไม่สำเร็จ',
};
