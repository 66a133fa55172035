export const navigationTexts = {
  'navigation.not_built.title': 'เร็ว ๆ นี้',
  'navigation.not_built.description': 'เรากำลังพัฒนาส่วนนี้ของแอป',
};
