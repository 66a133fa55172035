import { refreshes } from '@core/identity';
import { AgentScope } from '@core/lifecycle';
import { errorReporter } from '@orl/base/analytics/errorReporter';
import { type FetchPolicy, policies } from '@orl/base/FetchPolicy';
import { AuthenticationHandler } from '@orl/domain/session/AuthenticationHandler';
import { takePageLogin } from '@orl/domain/session/keepLogin';
import { cookies } from '@platform/cookies';
import { type GraphqlError, GraphqlFailure } from './GraphqlFailure';
import { getUserAgent } from './getUserAgent';
import { handleFailure } from './handleFailure';

export type Variables = Record<string, unknown>;

export interface GraphqlClientConfig {
  uri: string;
  xSource: string;
  xMarket: string;
  fetchPolicy: FetchPolicy;
}

interface Query {
  query: string;
  variables?: Variables;
  fetchPolicy?: FetchPolicy;
}

interface Mutation {
  mutation: string;
  variables?: Variables;
}

/** A phone by itself waits for an answer without end. */
const patience = 30_000;

/** Asks the brand's services in the name of the signed-in agent. Rejects with a `GraphqlFailure`. */
export class GraphqlClient {
  private readonly answers = new Map<string, Promise<unknown>>();
  private readonly headers: Record<string, string>;

  constructor(private readonly config: GraphqlClientConfig) {
    this.headers = {
      'content-type': 'application/json',
      'user-agent': getUserAgent(),
      'accept-language': 'en-GB',
      'x-source': config.xSource,
      'x-market': config.xMarket,
    };
  }

  query<Data>({ query, variables, fetchPolicy = this.config.fetchPolicy }: Query): Promise<Data> {
    const { reads, keeps } = policies[fetchPolicy];
    const key = JSON.stringify([query, variables]);
    const known = this.answers.get(key) as Promise<Data> | undefined;
    if (known && reads) return known;
    const answer = this.send<Data>(query, variables);
    if (keeps) this.keep(key, answer);
    return answer;
  }

  mutate<Data>({ mutation, variables }: Mutation) {
    return this.send<Data>(mutation, variables);
  }

  /** Who asks the same while the answer is on its way waits for it, too. */
  private keep(key: string, answer: Promise<unknown>) {
    this.answers.set(key, answer);
    answer.catch(() => {
      if (this.answers.get(key) === answer) this.answers.delete(key);
    });
  }

  private async send<Data>(query: string, variables: Variables = {}): Promise<Data> {
    const isSameAgent = AgentScope.watch();
    try {
      const reply = await this.post({ query, variables });
      // After a logout the cookies would bring the login back.
      if (isSameAgent()) {
        AuthenticationHandler.storeAuthCookieFromHeaders(cookies.headersOf(reply)).catch(
          errorReporter.reportHandledException,
        );
      }
      return await readData<Data>(reply);
    } catch (error) {
      const failure = error instanceof GraphqlFailure ? error : unanswered(error);
      await handleFailure(failure, { query, variables });
      throw failure;
    }
  }

  private async post(operation: object) {
    const login = await AuthenticationHandler.getAuthCookie();
    const reply = await this.ask(operation, login);
    if (reply.status !== 401) return reply;
    // A refresh token works once: the shared features or an open web page may have exchanged it for another.
    await refreshes.run(takePageLogin).catch(() => {});
    const renewed = await AuthenticationHandler.getAuthCookie();
    return renewed && renewed.cookie !== login?.cookie ? this.ask(operation, renewed) : reply;
  }

  private ask(operation: object, login: { cookie: string } | null) {
    const request = {
      method: 'POST',
      headers: { ...this.headers, ...login },
      body: JSON.stringify(operation),
      signal: AbortSignal.timeout(patience),
    };
    return fetch(this.config.uri, cookies.request(request));
  }
}

async function readData<Data>(reply: Response): Promise<Data> {
  if (!reply.ok) {
    const message = `The service answered with status ${reply.status}.`;
    throw new GraphqlFailure([], { message, statusCode: reply.status });
  }
  const { data, errors }: { data: Data; errors?: GraphqlError[] } = await reply.json();
  if (errors?.length) throw new GraphqlFailure(errors);
  return data;
}

const unanswered = (error: unknown) =>
  new GraphqlFailure([], { message: error instanceof Error ? error.message : String(error) });
