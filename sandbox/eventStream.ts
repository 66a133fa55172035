import type { Context } from 'hono';
import { streamSSE } from 'hono/streaming';
import type { World } from './World';

interface Message {
  event: string;
  data: unknown;
}

const heartbeat = 5_000;

/** Answers with an event stream of all that `world.events` emits on the topic. */
export const eventStream = (c: Context, world: World, topic: string) =>
  streamSSE(c, async (stream) => {
    const send = ({ event, data }: Message) =>
      stream.writeSSE({ event, data: JSON.stringify(data) });
    world.events.on(topic, send);
    stream.onAbort(() => void world.events.off(topic, send));
    while (!stream.aborted) {
      await send({ event: 'heartbeat', data: {} });
      await stream.sleep(heartbeat);
    }
  });
