import type { Context } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { World } from './World';

interface Message {
  event: string;
  data: unknown;
}

const heartbeat = 5_000;

/** Answers with an event stream of all that `world.events` emits on the topic. "end" ends it. */
export const eventStream = (c: Context, world: World, topic: string) =>
  streamSSE(c, async (stream) => {
    const send = ({ event, data }: Message) =>
      stream.writeSSE({ event, data: JSON.stringify(data) });
    const hear = (message: Message) => (message.event === 'end' ? end() : send(message));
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
