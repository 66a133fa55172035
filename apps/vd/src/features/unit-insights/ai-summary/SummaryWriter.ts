import type { Auth } from '@vd/domain/session/Auth';
import { autorun } from 'mobx';
import {
  type AiSummaryRequest,
  AiSummaryStreamService,
  type StreamEvent,
  type StreamFailure,
} from './AiSummaryStreamService';
import { type AiSummaryRequestType, AiSummaryStreamEventType } from './aiSummaryCodes';

/** Each summary by its kind, point by point. */
export type Insights = Partial<Record<AiSummaryRequestType, readonly string[]>>;

export interface Outcome {
  insights: Insights;
  /** There is no summary, and none is being waited for. */
  error?: string;
}

/** The facts come in pieces: they count once nothing has changed for this long. */
const settling = 500;
/** How long a summary is announced before its facts are there. They may still come later. */
const patience = 15_000;
const longestWait = 45_000;
const pauses = [2_000, 6_000];

/** The points of a written summary, without the marks in front of them. */
const pointsOf = (text: string) =>
  text
    .replaceAll('**', '')
    .split('\n')
    .map((line) => line.replace(/^\s*(?:[-*•]|\d+[.)])\s+/, '').trim())
    .filter(Boolean);

/**
 * Asks for summaries when their facts are complete. When the stream breaks off it asks again, twice;
 * half a summary is never shown.
 */
export class SummaryWriter {
  private readonly service: AiSummaryStreamService;
  private readonly stopWatching: () => void;
  private texts = new Map<AiSummaryRequestType, string>();
  private attempts = 0;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    auth: Pick<Auth, 'data'>,
    requestOf: () => AiSummaryRequest | undefined,
    private readonly show: (outcome: Outcome) => void,
  ) {
    this.service = new AiSummaryStreamService(auth);
    this.wait(patience, () => show({ insights: {}, error: 'The facts did not arrive.' }));
    this.stopWatching = autorun(
      (watch) => {
        const request = requestOf();
        if (!request) return;
        watch.dispose();
        show({ insights: {} });
        this.ask(request);
      },
      { delay: settling },
    );
  }

  stop() {
    this.stopWatching();
    this.service.stopStream();
    clearTimeout(this.timer);
  }

  private wait(time: number, then: () => void) {
    clearTimeout(this.timer);
    this.timer = setTimeout(then, time);
  }

  private ask(request: AiSummaryRequest) {
    const end = (failure: StreamFailure) => {
      this.service.stopStream();
      this.retry(request, failure);
    };
    this.texts = new Map();
    this.wait(longestWait, () => end({ error: 'The summary took too long.', retryable: true }));
    this.service.startStream(request, {
      onEvent: ({ type, data }) => {
        if (type === AiSummaryStreamEventType.Error) {
          end({ error: 'The summary could not be written.', retryable: true });
        } else this.keep(data);
      },
      onComplete: () => this.complete(request),
      onError: (failure) => this.retry(request, failure),
    });
  }

  /** Each piece holds all that was written before it. */
  private keep({ insightType, fullContent, chunk }: StreamEvent['data']) {
    const text = fullContent ?? chunk;
    if (typeof text === 'string') this.texts.set(insightType as AiSummaryRequestType, text);
  }

  private complete(request: AiSummaryRequest) {
    const written = [...this.texts].map(([type, text]) => [type, pointsOf(text)] as const);
    if (!written.some(([, points]) => points.length > 0)) {
      return this.retry(request, { error: 'The summary was empty.', retryable: false });
    }
    clearTimeout(this.timer);
    this.show({ insights: Object.fromEntries(written) });
  }

  private retry(request: AiSummaryRequest, { error = 'Refused', retryable }: StreamFailure) {
    const pause = pauses[this.attempts];
    this.attempts += 1;
    if (retryable && pause) this.wait(pause, () => this.ask(request));
    else {
      clearTimeout(this.timer);
      this.show({ insights: {}, error });
    }
  }
}
