export const en = {
  featured_review: 'Featured review',
  featured_review_none: 'Choose the review that visitors read first.',
  edit_featured_review_empty: 'You have no reviews with four stars or more yet.',
  reviews_not_loaded: 'Your reviews could not be loaded',
};
