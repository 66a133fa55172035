import { counted } from '@vd/base/texts/counted';

export const texts = {
  'canvasser.welcome.title': 'Find your next seller, {name}',
  'canvasser.welcome.find': 'Find owners who may sell',
  'canvasser.welcome.find_note':
    'Look for homes whose owners no longer pay stamp duty on a sale, or soon may sell their flat.',
  'canvasser.welcome.estimate': 'Know what they would gain',
  'canvasser.welcome.estimate_note':
    'See what each home is worth today, and what it was last sold for.',
  'canvasser.welcome.reach': 'Reach out first',
  'canvasser.welcome.reach_note': 'Take the addresses with you as a file, ready for your letters.',
  'canvasser.welcome.start': 'Get started',

  'canvasser.filter.property_type': 'Property type',
  'canvasser.filter.location': 'Location',
  'canvasser.filter.ssd_status': "Seller's stamp duty (SSD)",
  'canvasser.filter.mop_status': 'Occupation period (MOP)',
  'canvasser.filter.bedrooms': 'Bedrooms',
  'canvasser.filter.bathrooms': 'Bathrooms',
  'canvasser.filter.lease_type': 'Tenure',
  'canvasser.filter.gains': 'Estimated gains',
  'canvasser.filter.gains_from': 'From {value}%',
  'canvasser.filter.valuation': 'Estimated value (S$)',
  'canvasser.filter.size': 'Floor area (sqft)',
  'canvasser.filter.last_sold': 'Last sold',
  'canvasser.filter.sold_since': 'Since {value}',
  'canvasser.filter.more': 'More filters',
  'canvasser.filter.fewer': 'Fewer filters',
  'canvasser.filter.reset': 'Reset',
  'canvasser.filter.show': 'Show prospects',

  'canvasser.search.title': 'Search by location',
  'canvasser.search.placeholder': 'Anywhere in Singapore',

  'canvasser.results.title': 'Prospects',
  'canvasser.results.no_prospects': 'No prospects found',
  'canvasser.results.try_adjusting': 'Try adjusting your filters or check back later.',
  'canvasser.results.change_filters': 'Change filters',
  'canvasser.results.bedrooms': '{count} bed',
  'canvasser.results.bathrooms': '{count} bath',
  'canvasser.results.value': 'Estimated value',
  'canvasser.results.gains': 'Estimated gains',
  'canvasser.results.last_sold': 'Last sold in {year} for {price}',
  'canvasser.results.download': 'Download addresses',
  'canvasser.results.share_file': 'Download',
  'canvasser.results.no_file': 'The addresses could not be downloaded. Please try again.',
  ...counted({ 'canvasser.results.count': ['{count} prospect', '{count} prospects'] }),

  'canvasser.sort.title': 'Sort by',
  'canvasser.sort.valuation': 'Highest valuation',
  'canvasser.sort.gains': 'Highest gains',
  'canvasser.sort.eligible': 'Newest eligible prospects',
};
