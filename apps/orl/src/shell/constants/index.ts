export { AnalyticsString } from './AnalyticsString';
export { referenceData } from './referenceData';
