export { type Outcome, type Shared, sharing } from './sharing';
