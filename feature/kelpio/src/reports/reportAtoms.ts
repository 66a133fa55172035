import { failure, Loading, type Result } from '@core/result';
import { KelpioFeedbackApi, KelpioReportApi } from '@core/services/agent-insights';
import { agentAtom, gatewayUseCase, requestAtoms } from '@core/usecase';
import { atom } from 'jotai';
import { concat, type Observable, of, switchMap } from 'rxjs';
import { brand } from '../access/brand';
import {
  agentIdAtom,
  commonFiltersAtom,
  currentTransactionFiltersAtom,
  transactionProjectAtom,
} from '../state';
import { DownloadAndShareReportUseCase } from './DownloadAndShareReportUseCase';

const GenerateReportUseCase = gatewayUseCase(KelpioReportApi, 'generateReport');
const SubmitFeedbackUseCase = gatewayUseCase(KelpioFeedbackApi, 'submitFeedback');

/** What the agent looks at. The place of the project comes before that of the search. */
const searchParametersAtom = atom((get) => ({
  brand,
  ...get(commonFiltersAtom),
  ...get(transactionProjectAtom),
}));

const [requestReportAtom, generateReportResultAtom] = requestAtoms(
  (invoke, report: { agentId: string }) =>
    concat(
      of(Loading),
      invoke(GenerateReportUseCase, report).pipe(
        switchMap((result): Observable<Result> => {
          if (result.status !== 'success') return of(result);
          const downloadUrl = result.data?.data?.downloadUrl;
          return downloadUrl
            ? invoke(DownloadAndShareReportUseCase, { downloadUrl })
            : of(failure(new Error('Missing download URL in report response')));
        }),
      ),
    ),
);

/**
 * Of the sales on the screen: what they are narrowed by comes before what the project was found by.
 * Resolves with the outcome; with nothing once another report is asked for.
 */
export const generateReportActionAtom = atom(null, (get, set) =>
  set(requestReportAtom, {
    agentId: get(agentIdAtom) ?? '',
    ...get(searchParametersAtom),
    ...get(currentTransactionFiltersAtom),
  }),
);

interface Feedback {
  subject: string;
  message: string;
}

const [sendFeedbackAtom, submitFeedbackResultAtom] = requestAtoms(
  (invoke, { agentId, ...feedback }: Feedback & { agentId: string; searchParameters: object }) =>
    concat(of(Loading), invoke(SubmitFeedbackUseCase, agentId, feedback)),
);

const noFeedback: Feedback = { subject: '', message: '' };

/** What the agent has to say about the data. It is kept until it has arrived. */
export const feedbackAtom = agentAtom(noFeedback);

export const submitFeedbackActionAtom = atom(null, async (get, set, feedback: Feedback) => {
  const outcome = await set(sendFeedbackAtom, {
    agentId: get(agentIdAtom) ?? '',
    subject: feedback.subject,
    message: feedback.message,
    searchParameters: get(searchParametersAtom),
  });
  // Unless the agent has gone on writing meanwhile.
  if (outcome?.status === 'success' && get(feedbackAtom) === feedback) {
    set(feedbackAtom, noFeedback);
  }
  return outcome;
});

export { generateReportResultAtom, submitFeedbackResultAtom };

interface Notification {
  visible: boolean;
  message: string;
  variant: 'success' | 'error';
}

export const notificationBannerAtom = agentAtom<Notification>({
  visible: false,
  message: '',
  variant: 'error',
});
