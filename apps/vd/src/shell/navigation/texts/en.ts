export const navigationTexts = {
  'navigation.not_built.title': 'Coming soon',
  'navigation.not_built.description': 'We are still building this part of the app.',
};
