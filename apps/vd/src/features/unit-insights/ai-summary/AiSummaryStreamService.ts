import { Config } from '@core/env';
import { crashReporter } from '@platform/crash-reports';
import { type EventStream, openEventStream } from '@platform/event-stream';
import { agentInsightsUrl } from '@vd/base/endpoints/urls';
import type { Auth } from '@vd/domain/session/Auth';
import { type AiSummaryRequestType, AiSummaryStreamEventType } from './aiSummaryCodes';

export interface AiSummaryRequest {
  types: readonly AiSummaryRequestType[];
  propertyType?: string;
  context: Record<string, unknown>;
}

export interface StreamEvent {
  type: AiSummaryStreamEventType;
  data: Record<string, unknown>;
  timestamp: number;
}

export interface StreamFailure {
  error?: string;
  /** Whether asking again may help. */
  retryable: boolean;
}

interface Callbacks {
  onEvent?: (event: StreamEvent) => void;
  onComplete?: () => void;
  onError?: (failure: StreamFailure) => void;
}

type Message = Record<string, unknown> & { type?: string };

const whole = (message: Message) => (message.data ?? message) as StreamEvent['data'];

/** What each kind of message tells. Others are passed over. */
const readers: Record<AiSummaryStreamEventType, (message: Message) => StreamEvent['data']> = {
  [AiSummaryStreamEventType.StreamStart]: whole,
  [AiSummaryStreamEventType.InsightStart]: ({ insightType }) => ({ insightType }),
  [AiSummaryStreamEventType.InsightChunk]: ({ insightType, accumulated, text }) => ({
    insightType,
    chunk: accumulated ?? text,
    accumulated,
  }),
  [AiSummaryStreamEventType.InsightComplete]: ({ insightType, text }) => ({
    insightType,
    fullContent: text,
  }),
  [AiSummaryStreamEventType.StreamComplete]: whole,
  [AiSummaryStreamEventType.Error]: whole,
};

const isKnown = (type = ''): type is AiSummaryStreamEventType => Object.hasOwn(readers, type);

function failureOf(status: number | undefined, message: string): StreamFailure {
  if (status === 401 || /Unauthorized|missing_jwt_token/.test(message)) {
    return { error: 'Authentication failed - falling back to HTTP API', retryable: false };
  }
  if (status === 400) return { error: message || undefined, retryable: false };
  return { error: 'Connection error occurred', retryable: true };
}

/** Listens to a summary while it is written. One at a time. */
export class AiSummaryStreamService {
  private stream?: EventStream;
  private callbacks: Callbacks = {};

  constructor(private readonly auth: Pick<Auth, 'data'>) {}

  startStream({ types, propertyType, context }: AiSummaryRequest, callbacks: Callbacks) {
    this.stopStream();
    this.callbacks = callbacks;
    try {
      const baseUrl = agentInsightsUrl();
      if (!baseUrl) throw new Error('There is no address for summaries.');
      const query = new URLSearchParams({ region: Config.COUNTRY });
      const accessToken = this.auth.data?.accessToken;
      this.stream = openEventStream(`${baseUrl}/v2/ai-summary/generate?${query}`, {
        method: 'POST',
        headers: {
          'Content-Type': 'application/json',
          Accept: 'text/event-stream',
          'Cache-Control': 'no-cache',
          ...(accessToken && { Authorization: `Bearer ${accessToken}` }),
        },
        body: JSON.stringify({ types, propertyType, context }),
        on: { message: (text) => this.read(text) },
        onError: ({ status, message }) => this.fail(failureOf(status, message)),
      });
    } catch (error) {
      crashReporter.captureException(error);
      const failure = { error: 'Failed to initialize streaming connection', retryable: true };
      this.callbacks.onError?.(failure);
    }
  }

  /** Nothing is told from here on. */
  stopStream() {
    this.stream?.close();
    this.stream = undefined;
    this.callbacks = {};
  }

  private read(text: string) {
    try {
      const message: Message = JSON.parse(text);
      if (isKnown(message.type))
        this.handleStreamEvent(message.type, readers[message.type](message));
    } catch (error) {
      crashReporter.captureException(error);
      this.handleStreamEvent(AiSummaryStreamEventType.Error, {
        content: 'Failed to parse streaming data',
      });
    }
  }

  private handleStreamEvent(type: AiSummaryStreamEventType, data: StreamEvent['data']) {
    this.callbacks.onEvent?.({ type, data, timestamp: Date.now() });
    if (type !== AiSummaryStreamEventType.StreamComplete) return;
    this.callbacks.onComplete?.();
    this.stopStream();
  }

  private fail(failure: StreamFailure) {
    this.callbacks.onError?.(failure);
    this.stopStream();
    crashReporter.captureException(failure.error ?? 'The summary was refused.');
  }
}
