export const navigationTexts = {
  'tab.home': 'Home',
  'tab.listings': 'Listings',
  'tab.apexa_agent': 'Apexa',
  'tab.leads': 'Leads',
  'tab.tools': 'Tools',
  'tab.more': 'More',
};
