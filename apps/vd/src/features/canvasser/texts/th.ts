export const canvasserTexts = {
  'canvasser.search.title': 'ค้นหาตามทำเล',
  'canvasser.search.placeholder': 'ทุกที่ในสิงคโปร์',
  'canvasser.results.no_prospects': 'ไม่พบเจ้าของ',
  'canvasser.results.try_adjusting': 'ลองปรับตัวกรองหรือกลับมาดูภายหลัง',
};
