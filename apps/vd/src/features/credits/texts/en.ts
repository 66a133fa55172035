export const texts = {
  'buy_credits.pack': '100 ad credits',
  'buy_credits.buy': 'Buy',
  'buy_credits.hint': 'You pay in the app store of your phone.',
  'buy_credits.not_for_sale': 'Ad credits are not for sale in the app store at the moment.',
  'buy_credits.processing': 'We are processing your order of ad credits.',
  'buy_credits.check_again': 'Check again',
  'buy_credits.bought_title': 'Thank you',
  'buy_credits.bought_description': 'Your ad credits have been added to your account.',
  'purchase-limit-title': "That's the limit. ",
  'purchase-limit-description': "You can't buy more credits in the app for now. ",
  'purchase-limit-contact': 'Contact your account manager',
};
