export const en = {
  create_new_listing: 'New listing',

  exit: 'Save and exit',
  exit_title: 'Leave this listing?',
  exit_description: 'What you have entered is lost unless you save it.',
  exit_save: 'Save and leave',
  exit_without_saving: 'Leave without saving',

  editCrossListedListingModal_title: 'This listing is on both portals',
  editCrossListedListingModal_description:
    'What you change here changes the listing on {{market}}, too.',
  editCrossListedListingModal_primaryButton: 'Got it',
};
