import { useStore } from '@vd/shell/hooks/useStore';
import { useState } from 'react';
import { ModuleToAiSummaryRequestTypeMap } from '../ai-summary';
import { useProjectDetails } from '../details';
import type { FeedbackType, Module, Product } from '../store/presentation';
import { unitInsightsDataOf } from '../store/UnitInsightsData';
import { useCommonFeedback } from './useCommonFeedback';

/** Sends what the agent says of one insight, with what it was about. For observing components. */
export function useInsightFeedback(product?: Product, module?: Module) {
  const app = useStore();
  const store = unitInsightsDataOf(app);
  const { projectId, projectName } = useProjectDetails();
  const [record, setRecord] = useState<object>();
  const { response, error, loading } = useCommonFeedback(record);
  const summary = module && ModuleToAiSummaryRequestTypeMap[module];
  return {
    isSending: loading,
    isSent: response !== null && !error && !loading,
    hasFailed: Boolean(error),
    say(feedbackType: FeedbackType, comment = '') {
      if (loading) return;
      setRecord({
        agentId: app.auth.agentId,
        feedbackType,
        comment,
        product,
        module,
        inputData: { projectId, projectName, unitAddress: store.unitAddress || undefined },
        outputData: summary && store.aiSummary.get(summary),
      });
    },
  };
}
