export const texts = {
  'tools.watchlists.title': 'Watchlists',
  'tools.watchlists.description': 'Hear about every new listing that suits your clients.',
  'tools.kelpio.title': 'Kelpio',
  'tools.kelpio.description': 'Look up past transactions and median prices.',
  'tools.unit_insights.title': 'Unit insights',
  'tools.unit_insights.description':
    'Find out what a unit is worth, and what its neighbours sold for.',
  'tools.canvasser.title': 'Canvasser',
  'tools.canvasser.description': 'Find owners who may be ready to sell.',
  'tools.noventa.title': 'Noventa',
  'tools.noventa.description': 'Bring market data to your next meeting.',
  'tools.listing_performance.title': 'Listing performance',
  'tools.listing_performance.description': 'See how all your listings are doing.',
  'tools.insights.title': 'Insights',
  'tools.insights.description': 'Follow your enquiries and your market.',
};
