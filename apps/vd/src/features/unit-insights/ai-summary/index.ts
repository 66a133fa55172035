export { AiSummaryRequestType, ModuleToAiSummaryRequestTypeMap } from './aiSummaryCodes';
export { Summary } from './Summary';
export { SummaryOf } from './SummaryOf';
export { SummaryTrends } from './SummaryTrends';
export { useAiSummaryFeatureFlags } from './useAiSummaryFeatureFlags';
export { useFetchAiSummary } from './useFetchAiSummary';
