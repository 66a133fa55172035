export const drawerTexts = {
  terms_and_policies: 'Terms & policies',
  privacy_policy: 'Privacy policy',
  terms_and_conditions: 'Terms & conditions',
  user_guide: 'User guide',
  build_template: 'Build {{build}}',

  insights: 'Insights',
  listing_report: 'Listing report',
  kelpio_web: 'Kelpio on the web',
  kelpio_error: 'Kelpio cannot be opened now. Please try again later.',

  trendwell_intro_popup_title: 'Follow the market',
  trendwell_intro_popup_description:
    'Keep watchlists of the areas and projects you work in, and hear about what changes there.',
  trendwell_intro_popup_button_text: 'Try it now',
};

type DrawerTexts = typeof drawerTexts;
declare module '@orl/base/texts/t' {
  interface Texts extends DrawerTexts {}
}
