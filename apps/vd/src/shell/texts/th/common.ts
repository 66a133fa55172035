export const common = {
  'common.cancel': 'ยกเลิก',
};
