export const canvasserTexts = {
  'canvasser.search.title': 'Search by location',
  'canvasser.search.placeholder': 'Anywhere in Singapore',
  'canvasser.results.no_prospects': 'No prospects found',
  'canvasser.results.try_adjusting': 'Try adjusting your filters or check back later.',
};
