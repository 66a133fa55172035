export const ALLYLOOP_REWARDS = 'AllyloopRewards';
