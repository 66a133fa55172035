import { crashReports } from '@platform/crash-reports';
import { createParser } from 'eventsource-parser';
import { fetch } from 'expo/fetch';

export interface EventStreamRequest {
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string;
  /** What to do with the data of an event, by the event's name; one without a name is a "message". */
  on: Record<string, (data: string) => void>;
  onOpen?: () => void;
  /**
   * The stream is over, and not by `close`. The status is absent when the service did not refuse but
   * the connection broke or ended; the message is what the service said. Nothing connects again by itself.
   */
  onError?: (failure: StreamFailure) => void;
}

interface StreamFailure {
  status?: number;
  message: string;
  /** The service has ended a stream that stood. */
  hasEnded?: boolean;
}

export interface EventStream {
  /** Nothing is called from here on. */
  close(): void;
}

/** Listens to the events that a service sends for as long as the connection stands. */
export function openEventStream(address: string, request: EventStreamRequest): EventStream {
  const connection = new AbortController();
  const { signal } = connection;
  const fail = (failure: StreamFailure) => {
    if (!signal.aborted) request.onError?.(failure);
  };
  read(address, request, signal, fail).catch(({ message }: Error) => fail({ message }));
  return { close: () => connection.abort() };
}

async function read(
  address: string,
  { method, headers, body, on, onOpen }: EventStreamRequest,
  signal: AbortSignal,
  fail: (failure: StreamFailure) => void,
) {
  const response = await fetch(address, {
    method,
    headers: { Accept: 'text/event-stream', ...headers },
    body,
    signal,
  });
  const { ok, status } = response;
  if (!ok || !response.body) return fail({ status, message: await response.text() });
  if (!signal.aborted) onOpen?.();

  const parser = createParser({
    onEvent({ event = 'message', data }) {
      if (signal.aborted || !Object.hasOwn(on, event)) return;
      try {
        on[event]?.(data);
      } catch (error) {
        // A handler's fault is not the connection's.
        crashReports.capture(error, { event });
      }
    },
  });
  const reader = response.body.getReader();
  const decoder = new TextDecoder();
  for (;;) {
    const { done, value } = await reader.read();
    if (done) return fail({ message: 'The stream has ended.', hasEnded: true });
    parser.feed(decoder.decode(value, { stream: true }));
  }
}
