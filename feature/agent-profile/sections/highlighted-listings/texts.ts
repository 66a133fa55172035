export const en = {
  highlighted_listings: 'Highlighted listings',
  highlighted_listings_empty: 'Choose the listings that visitors see first.',
  highlighted_listings_nothing: 'You have no active listings yet.',
  view_all_listings: 'View all listings',
  edit_highlighted_listings_error: 'Your listings could not be loaded',
};

export const th: typeof en = {
  highlighted_listings: 'ประกาศเด่น',
  highlighted_listings_empty: 'เลือกประกาศที่ผู้เข้าชมจะเห็นเป็นอันดับแรก',
  highlighted_listings_nothing: 'คุณยังไม่มีประกาศที่เผยแพร่อยู่',
  view_all_listings: 'ดูประกาศทั้งหมด',
  edit_highlighted_listings_error: 'โหลดประกาศของคุณไม่สำเร็จ',
};
