import { useLocalize } from '@vd/base/locale/useLocalize';
import { observer } from 'mobx-react-lite';
import type { AiSummaryRequestType } from './aiSummaryCodes';
import { Summary } from './Summary';
import { useAiSummaryFeatureFlags } from './useAiSummaryFeatureFlags';
import { useFetchAiSummary } from './useFetchAiSummary';

/** The summary of a section, if the agent gets it. It comes when it is written. */
export const SummaryOf = observer(({ type }: { type: AiSummaryRequestType }) => {
  const { insights } = useFetchAiSummary(useAiSummaryFeatureFlags().getEnabledTypes([type]));
  const { formatMessage } = useLocalize();
  return (
    <Summary
      betaBadge
      title={formatMessage({ id: 'unit_insights.summary.title' })}
      content={insights[type] ?? null}
    />
  );
});
SummaryOf.displayName = 'SummaryOf';
