export { StatsigClient } from './StatsigClient';
export { StatsigModule } from './StatsigModule';
export { StatsigProvider, useFeatureFlag } from './StatsigProvider';
