import { buildProfileId } from '@core/env';
import { ConnectionFailure, HttpClient, type HttpRequest } from '@core/http';
import { ContainerModule, createContainer } from '@core/injection';
import { StorageModule } from '@core/storage';

type Answer = (request: HttpRequest) => unknown;

/** Services that answer by the end of a path, and tell what they were asked. */
export class FakeServices extends HttpClient {
  readonly requests: HttpRequest[] = [];
  answers: Record<string, Answer> = {};

  async send(request: HttpRequest) {
    this.requests.push(request);
    const [, answer] =
      Object.entries(this.answers).find(([path]) => request.url.endsWith(path)) ?? [];
    if (!answer) throw new ConnectionFailure();
    return { status: 200, headers: new Headers(), text: JSON.stringify(await answer(request)) };
  }

  /** What was asked of one path, the newest last. */
  queriesTo(path: string) {
    return this.requests.filter(({ url }) => url.endsWith(path)).map((one) => one.searchParams);
  }

  container() {
    const container = createContainer();
    container.load(
      StorageModule,
      new ContainerModule(({ bind }) => {
        bind(buildProfileId).toConstantValue('sg');
        bind(HttpClient).toConstantValue(this);
      }),
    );
    return container;
  }
}
