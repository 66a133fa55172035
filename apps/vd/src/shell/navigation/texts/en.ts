export const navigationTexts = {
  'navigation.not_built.title': 'Coming soon',
  'navigation.not_built.description': 'We are still building this part of the app.',
  'tab.home': 'Home',
  'tab.listings': 'Listings',
  'tab.apexa_agent': 'Apexa',
  'tab.leads': 'Leads',
  'tab.tools': 'Tools',
  'tab.more': 'More',
};
