export const en = {
  pack_upgrade_title: 'Upgrade your package',
  pack_upgrade_section:
    'Let clients see your listings, reviews, posts and events. A larger package shows your full profile.',
  pack_upgrade_button: 'See how to upgrade',
  pack_upgrade_full_profile: 'The full profile',
  pack_upgrade_description:
    '{{feature}} is part of a larger package. We will gladly help you to find the right one.',
  pack_upgrade_manager: 'Your account manager',
  pack_upgrade_support: 'Customer support',
};
