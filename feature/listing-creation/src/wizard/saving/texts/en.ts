export const en = {
  saving_listing: 'Saving your listing…',
  still_saving: 'Your listing is still being saved. If that fails, your changes will be lost.',
  listing_saved: 'Your listing is saved',
  listing_creation_failed: 'Your listing could not be saved. Nothing is lost: try again.',
  change_unclear: 'Your changes may not have been saved. Nothing is lost: try again.',
  listing_lost: 'Your listing could not be saved. What you entered is lost.',
  change_lost_unclear: 'What you entered may not have been saved. Look at your listings.',
};
