export { StatsigClient } from './StatsigClient';
export { StatsigProvider, useFeatureFlag } from './StatsigProvider';
