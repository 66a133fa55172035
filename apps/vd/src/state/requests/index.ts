export { forgetWithAgent } from './forgetWithAgent';
export { Progress } from './Progress';
export { perform } from './perform';
