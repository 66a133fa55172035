export const PROFILE_VIEW_REWARDS = 'profile_view_rewards';
