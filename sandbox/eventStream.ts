import type { Context } from 'hono';
import { streamSSE } from 'hono/streaming';
import { dialects } from './dialects';
import type { World } from './World';

interface Message<Data> {
  event: string;
  data: Data;
}

const heartbeat = 5_000;

/**
 * Answers with an event stream of all that `world.events` emits on the topic, in the form that this
 * service gives it. "end" ends it.
 */
export const eventStream = <Data>(
  c: Context,
  world: World,
  topic: string,
  formOf = (data: Data): unknown => data,
) =>
  streamSSE(c, async (stream) => {
    const send = ({ event, data }: Message<unknown>) =>
      stream.writeSSE({ event, data: JSON.stringify(dialects[world.dialect](data as never)) });
    const hear = ({ event, data }: Message<Data>) =>
      event === 'end' ? end() : send({ event, data: formOf(data) });
    const end = () => {
      world.events.off(topic, hear);
      return stream.close();
    };
    world.events.on(topic, hear);
    stream.onAbort(end);
    while (!stream.aborted && !stream.closed) {
      await send({ event: 'heartbeat', data: {} });
      await stream.sleep(heartbeat);
    }
  });
