export interface UserInfo {
  anonymousId: string;
  userId?: string;
  traits?: Record<string, unknown>;
}

/** Sees every later event and gives back what is sent in its place. */
export type AnalyticsPlugin = <Event extends { context?: object }>(event: Event) => Event;

type Properties = Record<string, unknown>;

/** The app's client of the Segment service. */
export interface SegmentClient {
  track(event: string, properties?: Properties): Promise<void>;
  screen(name: string, properties?: Properties): Promise<void>;
  identify(userId?: string, traits?: Properties): Promise<void>;
  /** Forgets the user; the id of the device stays when `isDeviceForgotten` is false. */
  reset(isDeviceForgotten?: boolean): Promise<void>;
  add(plugin: AnalyticsPlugin): void;
  userInfo: {
    get(): UserInfo;
    set(change: (current: UserInfo) => UserInfo): Promise<void>;
    /** Returns how to end it. */
    onChange(listener: (info: UserInfo) => void): () => void;
  };
}

/** A client without the library: it gives each event to `send`, one after the other. */
export function createSegmentClient(send: (event: object) => Promise<unknown>): SegmentClient {
  const plugins: AnalyticsPlugin[] = [];
  const listeners = new Set<(info: UserInfo) => void>();
  const newDevice = () => ({ anonymousId: Math.random().toString(36).slice(2) });
  let info: UserInfo = newDevice();
  let sent = Promise.resolve();

  function update(next: UserInfo) {
    info = next;
    for (const listener of listeners) listener(info);
  }

  function enqueue(event: object) {
    const { anonymousId, userId } = info;
    const timestamp = new Date().toISOString();
    const complete = { ...event, anonymousId, userId, context: {}, timestamp };
    const enriched = plugins.reduce((current, plugin) => plugin(current), complete);
    sent = sent
      .then(() => send(enriched))
      .then(
        () => {},
        () => {},
      );
    return sent;
  }

  return {
    track: (event, properties) => enqueue({ type: 'track', event, properties }),
    screen: (name, properties) => enqueue({ type: 'screen', name, properties }),
    identify(userId = info.userId, traits) {
      update({ ...info, userId, traits: { ...info.traits, ...traits } });
      return enqueue({ type: 'identify', traits: info.traits });
    },
    async reset(isDeviceForgotten = true) {
      update(isDeviceForgotten ? newDevice() : { anonymousId: info.anonymousId });
    },
    add(plugin) {
      plugins.push(plugin);
    },
    userInfo: {
      get: () => info,
      set: async (change) => update(change(info)),
      onChange(listener) {
        listeners.add(listener);
        return () => void listeners.delete(listener);
      },
    },
  };
}
