export const navigationTexts = {
  'navigation.not_built.title': 'เร็ว ๆ นี้',
  'navigation.not_built.description': 'เรากำลังพัฒนาส่วนนี้ของแอป',
  'tab.home': 'หน้าแรก',
  'tab.listings': 'ประกาศ',
  'tab.apexa_agent': 'Apexa',
  'tab.leads': 'ลูกค้า',
  'tab.tools': 'เครื่องมือ',
  'tab.more': 'เพิ่มเติม',
};
