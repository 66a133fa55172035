export const navigationTexts = {
  'tab.home': 'หน้าแรก',
  'tab.listings': 'ประกาศ',
  'tab.apexa_agent': 'Apexa',
  'tab.leads': 'ผู้สนใจ',
  'tab.tools': 'เครื่องมือ',
  'tab.more': 'เพิ่มเติม',
};
