export { perform } from './perform';
export type { FetchInfo, LoadStatus, Outcome } from './status';
