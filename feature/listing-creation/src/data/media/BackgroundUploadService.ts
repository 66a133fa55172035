import { type HttpOrigin, OnAuthorizationRefreshAfterResponse } from '@core/http';
import { withoutNulls } from '@core/http/withoutNulls';
import { injects } from '@core/injection';
import { AgentScope } from '@core/lifecycle';
import { originOf } from '@core/services/originOf';
import { AuthTokenRecord } from '@core/storage';
import { files } from '@platform/files';
import { network } from '@platform/network';
import { uploadFile } from '@platform/uploads';

/** What an upload without a connection rejects with. */
export const NO_INTERNET_ERROR = 'NO_INTERNET_ERROR';

/** A file of the phone. */
export interface DeviceFile {
  /** An address, or a bare path. */
  path: string;
  /** The MIME type. */
  type?: string;
  name?: string;
}

interface UploadRequest {
  /** The fields of the form, one of which is the file. */
  data: Record<string, unknown>;
  /** The name of the file's field. */
  field?: string;
  method?: 'POST' | 'PUT' | 'PATCH';
  headers?: Record<string, string>;
  ignoreAuth?: boolean;
  /** Looks whether the file has arrived, before it is sent anew. */
  hasArrived?: () => Promise<boolean>;
  /** Told how far the upload is, from 0 to 100. */
  progressSubscription?: (event: { id: string; progress: number }) => void;
}

const BackgroundUploadOrigin = originOf('media');

/** The media service keeps to these, whatever the phone and the form. */
const fixedHeaders = {
  'content-type': 'application/json',
  'User-Agent': 'sg;deskora;ios;2025.10.23;iPhone17,3;',
};

/**
 * Sends files to the media service. Each upload is on its own. It is repeated only with a new token,
 * since many wait so long that theirs expires. One that fails rejects with a text that says why.
 */
export class BackgroundUploadService {
  constructor(
    private readonly tokens: AuthTokenRecord,
    private readonly origin: HttpOrigin,
    private readonly refresh: OnAuthorizationRefreshAfterResponse,
  ) {}

  post<Answer>(path: string, request: UploadRequest, version = 'v0') {
    const { region, brand, mediaId } = request.data;
    const query = Object.entries({ region: region || 'sg', brand, mediaId })
      .filter(([, value]) => value)
      .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`);
    const url = `${this.origin.origin()}/${version}${path}?${query.join('&')}`;
    return this.request<Answer>(url, request);
  }

  async request<Answer>(url: string, request: UploadRequest): Promise<Answer> {
    const { field = 'mediaFile', method, progressSubscription } = request;
    const { [field]: file, ...fields } = request.data;
    if (!isDeviceFile(file)) throw 'no options were created';
    const state = await network.state().catch(() => ({ isConnected: false }));
    if (state.isConnected === false) throw NO_INTERNET_ERROR;

    const logout = new AbortController();
    const forget = AgentScope.add(() => logout.abort());
    const id = `upload-${Date.now()}-${randomName()}`;
    const send = async (uri: string, mayRefresh = true): ReturnType<typeof uploadFile> => {
      const authorization = this.authorization(request);
      const answer = await uploadFile({
        address: url,
        uri,
        fieldName: field,
        mimeType: file.type,
        fields: textsOf(fields),
        headers: { ...fixedHeaders, ...request.headers, ...authorization },
        method,
        hasArrived: request.hasArrived,
        signal: logout.signal,
        onProgress: (sent, total) =>
          progressSubscription?.({ id, progress: total > 0 ? (sent / total) * 100 : 0 }),
      });
      if (answer.status !== 401 || !authorization || !mayRefresh) return answer;
      const isRenewed = await this.refresh.afterResponse({ headers: authorization });
      return isRenewed ? send(uri, false) : answer;
    };
    const { status, body } = await readably(file.path, (uri) => send(uri)).finally(forget);
    if (status < 200 || status > 299) throw body;
    return withoutNulls(JSON.parse(body));
  }

  private authorization({ ignoreAuth }: UploadRequest) {
    const tokens = ignoreAuth ? undefined : this.tokens.get();
    return tokens && { Authorization: `Bearer ${tokens.accessToken}` };
  }
}
injects(
  BackgroundUploadService,
  [AuthTokenRecord, BackgroundUploadOrigin, OnAuthorizationRefreshAfterResponse],
  'Singleton',
);

const isDeviceFile = (value: unknown): value is DeviceFile =>
  typeof value === 'object' &&
  value !== null &&
  'path' in value &&
  typeof value.path === 'string' &&
  value.path !== '';

const randomName = () => Math.random().toString(36).slice(2, 8);

/** Gives `use` an address that can be read. What another app lends is copied for so long. */
async function readably<T>(path: string, use: (uri: string) => Promise<T>) {
  if (!path.startsWith('content://')) return use(path.startsWith('/') ? `file://${path}` : path);
  const copy = await files.copy(path, `upload-${randomName()}`).catch(() => {
    throw 'no options were created';
  });
  return use(copy).finally(() => files.delete(copy).catch(() => {}));
}

const textsOf = (fields: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(fields)
      .filter(([, value]) => value !== null && value !== undefined)
      .map(([name, value]) => [
        name,
        typeof value === 'object' ? JSON.stringify(value) : String(value),
      ]),
  );
