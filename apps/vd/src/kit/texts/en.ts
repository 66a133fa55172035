/** What a screen reader says of controls that show a glyph alone. */
export const kitTexts = {
  'kit.back': 'Back',
  'kit.close': 'Close',
  'kit.decrease': 'Decrease',
  'kit.delete': 'Delete',
  'kit.hide_password': 'Hide password',
  'kit.increase': 'Increase',
  'kit.more_options': 'More options',
  'kit.notifications': 'Notifications',
  'kit.product.auto': 'Auto',
  'kit.product.paused': 'Paused',
  'kit.product.slots_plural': '{slots} slots left',
  'kit.product.slots_singular': '{slots} slot left',
  'kit.rating': '{rating} out of 5 stars',
  'kit.show_password': 'Show password',
  'kit.tabs_left': 'Show the tabs to the left',
  'kit.tabs_right': 'Show the tabs to the right',
};
