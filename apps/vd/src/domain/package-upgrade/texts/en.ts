export const packageUpgradeTexts = {
  'upgrade.screen.header.title': 'Unlock {feature}',
  'upgrade.screen.header.description': 'Upgrade your package to use {feature}',
  'upgrade.screen.learn.more': 'Learn more about our packages',
  'upgrade.screen.cta': 'Contact us to upgrade',
  'upgrade.screen.entitlement.push_notification.title': 'hourly notifications',
  'upgrade.screen.benefit.download.1.title': 'Take your leads with you',
  'upgrade.screen.benefit.download.1.description':
    'Download your leads as a file and use them in your own tools.',
  'upgrade.screen.benefit.download.2.title': 'Save time',
  'upgrade.screen.benefit.download.2.description':
    'Spend less time searching and more time with your clients.',
  'upgrade.screen.benefit.download.3.title': 'Close more deals',
  'upgrade.screen.benefit.download.3.description':
    'Follow up on the right clients at the right time.',
  'upgrade.screen.benefit.hourlyNotification.1.title': 'Be the first to know',
  'upgrade.screen.benefit.hourlyNotification.1.description':
    'Hear about new listings for your clients every hour.',
  'upgrade.screen.benefit.priceChanges.1.title': 'See every price change',
  'upgrade.screen.benefit.priceChanges.1.description':
    'Find out when the price of a listing on your watchlist changes.',
};
