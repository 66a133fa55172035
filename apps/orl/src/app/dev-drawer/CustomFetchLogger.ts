import { jsonOrText } from '@core/http/jsonOrText';
import type { LogLevel } from '@orl/base/dev/useDev';

const secrets = /^(x-)?(cookie|set-cookie|authorization|clientsecret)$/i;

/** A console is read by others, too. */
const masked = (headers?: HeadersInit) =>
  Object.fromEntries(
    [...new Headers(headers)].map(([name, value]) => [name, secrets.test(name) ? '***' : value]),
  );

export function colorOf(status: number) {
  if (status >= 500) return '#D32F2F';
  return status >= 400 ? '#FFC107' : '#8BC34A';
}

type Call = Parameters<typeof fetch>;

async function log([request, options]: Call, duration: number, reply: Response) {
  const { status, statusText } = reply;
  const given = request instanceof Request ? request : undefined;
  const method = options?.method ?? given?.method ?? 'GET';
  const url = given?.url ?? String(request);
  const color = `color: ${colorOf(status)}; font-weight: `;
  const light = 'font-weight: lighter';
  const text = await reply.text();
  console.log(
    `%c${method} %c${url} -%c${status ? ` ${status} ${statusText}` : ''} %c(in ${duration} ms)`,
    `${color}lighter`,
    `color: inherit; ${light}`,
    `${color}bold`,
    `color: gray; ${light}`,
    {
      request: { headers: masked(options?.headers ?? given?.headers), body: options?.body },
      response: { headers: masked(reply.headers), body: jsonOrText(text) },
    },
  );
}

/** Writes what the app asks its services, and their answers, to the console of a developer. */
export const CustomFetchLogger = {
  enabled: true,
  level: 'VERBOSE' as LogLevel,

  install() {
    const send = globalThis.fetch;
    globalThis.fetch = async (...call: Call) => {
      const start = Date.now();
      const reply = await send(...call);
      const { enabled, level } = CustomFetchLogger;
      if (enabled && (level === 'VERBOSE' || (level === 'ERROR' && !reply.ok))) {
        log(call, Date.now() - start, reply.clone()).catch(() => {});
      }
      return reply;
    };
  },
};
