export const en = {
  featured_review: 'Featured review',
  featured_review_none: 'Choose the review that visitors read first.',
  edit_featured_review_empty: 'You have no reviews with four stars or more yet.',
  reviews_not_loaded: 'Your reviews could not be loaded',
};

export const th: typeof en = {
  featured_review: 'รีวิวเด่น',
  featured_review_none: 'เลือกรีวิวที่ผู้เข้าชมจะได้อ่านเป็นอันดับแรก',
  edit_featured_review_empty: 'คุณยังไม่มีรีวิวที่ได้ 4 ดาวขึ้นไป',
  reviews_not_loaded: 'โหลดรีวิวของคุณไม่สำเร็จ',
};
