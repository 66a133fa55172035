/*
 * Reads the feature flags from the store and tells which summary types are switched on; a missing
 * flag counts as off.
 */
import { useStore } from '@vd/domain/useStore';
import type { AiSummaryRequestType } from './aiSummaryCodes';

/** Which summaries the agent gets. For observing components. */
export function useAiSummaryFeatureFlags() {
  const { data } = useStore().features;
  const isEnabled = (type: AiSummaryRequestType) => Boolean(data[type]);
  return {
    isEnabled,
    getEnabledTypes: (types: readonly AiSummaryRequestType[]) => types.filter(isEnabled),
  };
}
