export const drawerTexts = {
  subscriptions: 'Subscriptions',
  terms_and_policies: 'Terms & policies',
  privacy_policy: 'Privacy policy',
  terms_and_conditions: 'Terms & conditions',
  user_guide: 'User guide',
  version_template: 'Version {{version}}',
  build_template: 'Build {{build}}',

  insights: 'Insights',
  listing_report: 'Listing report',
  kelpio: 'Kelpio',
  kelpio_web: 'Kelpio on the web',
  kelpio_error: 'Kelpio cannot be opened now. Please try again later.',
  market_analytics: 'Market analytics',

  trendwell: 'Trendwell',
  trendwell_intro_popup_title: 'Follow the market',
  trendwell_intro_popup_description:
    'Keep watchlists of the areas and projects you work in, and hear of what changes there.',
  trendwell_intro_popup_button_text: 'Try it now',

  listings_v3_onboarding_tooltip_title: 'Your listings, in a new place',
  listings_v3_onboarding_tooltip_description:
    'Create, edit and follow all your listings from this tab.',
};
