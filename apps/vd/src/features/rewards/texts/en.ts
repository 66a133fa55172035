export const texts = {
  'allyloop_rewards.title': 'Allyloop rewards',
  'allyloop_rewards.view_rewards': 'View rewards',
  'allyloop_rewards.view_vip_rewards': 'View VIP rewards',
  'allyloop_rewards.invited': 'You have been invited to our highest tier.',
  'allyloop_rewards.reward_points': 'points',
  'allyloop_rewards.next_update': 'Next update:',
  'allyloop_rewards.how_to': 'How to collect points',
};
