/** What many screens of the feature say. */
export const en = {
  profile: 'Profile',
  back: 'Back',
  share: 'Share',
  add: 'Add',
  edit: 'Edit',
  save: 'Save',
  cancel: 'Cancel',
  selected: '{{selected}} selected',
  saving: 'Saving…',
  saved_successfully: 'Saved',
  updated_successfully: 'Updated',
  deleted_successfully: 'Deleted',
  failed_to_save: 'Your changes could not be saved',
  view_n_more: 'View {{n}} more',
  retry: 'Try again',
  something_went_wrong: 'Something went wrong. Please try again.',
};
