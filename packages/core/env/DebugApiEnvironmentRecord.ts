import { openStore } from '@platform/storage/openStore';

/** The environments of the operator that a build of the team can talk to. */
export type DebugApiEnvironment = 'Production' | 'Staging' | 'Integration';

const DebugApiEnvironmentKey = 'DEBUG_API_ENVIRONMENT';
let store: ReturnType<typeof openStore> | undefined;

function debugMMKV() {
  store ??= openStore('debug-mmkv');
  return store;
}

/** What a developer has chosen. It has to be known before the first service is asked. */
export const DebugApiEnvironmentRecord = {
  get(): DebugApiEnvironment {
    const stored = debugMMKV().getString(DebugApiEnvironmentKey);
    return stored === 'Production' || stored === 'Integration' ? stored : 'Staging';
  },
  set: (environment: DebugApiEnvironment) => debugMMKV().set(DebugApiEnvironmentKey, environment),
};
