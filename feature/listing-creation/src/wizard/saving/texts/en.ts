export const en = {
  saving_listing: 'Saving your listing…',
  listing_saved: 'Your listing is saved',
  listing_creation_failed: 'Your listing could not be saved. Nothing is lost: try again.',
};
