export * from './chartCodes';
export { DateRange, DateRangeFilter } from './DateRange';
export { InsightType } from './InsightType';
export * from './presentation';
export {
  ProjectDetailsSectionMapping,
  PropertyTypeGroup as PropertyTypeGroupNames,
} from './projectCodes';
export type * from './records';
export * from './transactionCodes';
export { UnitInsightsData, unitInsightsDataOf, useUnitInsightsData } from './UnitInsightsData';
export * from './valuationCodes';
