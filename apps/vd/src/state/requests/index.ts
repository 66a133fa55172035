export { forgetWithAgent } from './forgetWithAgent';
export { logOffline } from './logOffline';
export { Progress } from './Progress';
export { perform } from './perform';
