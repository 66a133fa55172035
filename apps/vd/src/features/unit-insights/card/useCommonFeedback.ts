import { Config } from '@core/env';
import { agentInsightsUrl } from '@vd/shell/endpoints';
import { useStore } from '@vd/shell/hooks/useStore';
import { NetworkService } from '@vd/shell/network';
import { useEffect, useState } from 'react';

interface Submission {
  response: unknown;
  error: { message: string; status?: number } | null;
  loading: boolean;
}

const untouched: Submission = { response: null, error: null, loading: false };

const errorOf = (failure: unknown) => ({
  message: failure instanceof Error ? failure.message : 'Unknown error occurred',
  status: (failure as { status?: number } | undefined)?.status,
});

/** Sends what an agent says of an insight. Each new record is sent once. */
export function useCommonFeedback(record?: object) {
  const { appState } = useStore();
  const [submission, setSubmission] = useState(untouched);

  useEffect(() => {
    if (!record) return;
    const { locale } = appState;
    const query = new URLSearchParams({ region: Config.COUNTRY, locale });
    setSubmission((now) => ({ ...now, loading: true, error: null }));
    NetworkService.post(
      `/feedback?${query}`,
      { data: { ...record } },
      { headers: { 'Content-Type': 'application/json' } },
      agentInsightsUrl(locale),
      'v2',
    ).then(
      (response) => setSubmission({ response, error: null, loading: false }),
      (failure) => setSubmission((now) => ({ ...now, error: errorOf(failure), loading: false })),
    );
  }, [record, appState]);

  return submission;
}
