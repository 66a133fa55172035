import { standIn } from './standIn';

type Headers = [string, string][] | Record<string, string>;
type Body = { string?: string; formData?: { fieldName: string; string?: string }[] };
type Form = 'text' | 'base64';

/** In the order in which Android is told; an iPhone is told by names, and numbers the requests itself. */
type Request = [method: string, url: string, id: number, headers: Headers, body: Body, form: Form];
interface UnnumberedRequest {
  method: string;
  url: string;
  headers: Headers;
  data: Body;
  responseType: Form;
}

function bodyOf({ string, formData }: Body) {
  if (!formData) return string;
  const form = new FormData();
  for (const { fieldName, string: text } of formData) {
    form.append(fieldName, text ?? new Blob(['content']));
  }
  return form;
}

/** Sends for real what the app asks the phone to send. */
export function network(emit: (event: string, content: unknown[]) => void) {
  const running = new Map<number, AbortController>();

  async function send(...[method, url, id, headers, body, form]: Request) {
    const ending = new AbortController();
    running.set(id, ending);
    try {
      const { signal } = ending;
      const answer = await fetch(url, { method, headers, body: bodyOf(body), signal });
      const content = Buffer.from(await answer.arrayBuffer());
      const answered = Object.fromEntries(answer.headers);
      emit('didReceiveNetworkResponse', [id, answer.status, answered, url]);
      emit('didReceiveNetworkData', [id, content.toString(form === 'base64' ? form : 'utf8')]);
      emit('didCompleteNetworkResponse', [id, null, false]);
    } catch (failure) {
      emit('didCompleteNetworkResponse', [id, String(failure), false]);
    }
    running.delete(id);
  }

  let latestId = 0;
  return standIn({
    sendRequest(...request: Request | [UnnumberedRequest, tellId: (id: number) => void]) {
      if (request.length > 2) return void send(...(request as Request));
      const [{ method, url, headers, data, responseType }, tellId] = request as [
        UnnumberedRequest,
        (id: number) => void,
      ];
      latestId += 1;
      tellId(latestId);
      send(method, url, latestId, headers, data, responseType);
    },
    abortRequest: (id: number) => running.get(id)?.abort(),
  });
}
