export const common = {
  'common.cancel': 'Cancel',
};
