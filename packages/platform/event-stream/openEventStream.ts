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
  onError?: (failure: { status?: number; message: string }) => void;
}

export interface EventStream {
  /** Nothing is called from here on. */
  close(): void;
}

/** Listens to the events that a service sends for as long as the connection stands. */
export function openEventStream(address: string, request: EventStreamRequest): EventStream {
  const connection = new AbortController();
  const { signal } = connection;
  const fail = (message: string, status?: number) => {
    if (!signal.aborted) request.onError?.({ status, message });
  };
  read(address, request, signal, fail).catch((error: Error) => fail(error.message));
  return { close: () => connection.abort() };
}

async function read(
  address: string,
  { method, headers, body, on, onOpen }: EventStreamRequest,
  signal: AbortSignal,
  fail: (message: string, status?: number) => void,
) {
  const response = await fetch(address, {
    method,
    headers: { Accept: 'text/event-stream', ...headers },
    body,
    signal,
  });
  if (!response.ok || !response.body) return fail(await response.text(), response.status);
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
    if (done) return fail('The stream has ended.');
    parser.feed(decoder.decode(value, { stream: true }));
  }
}
