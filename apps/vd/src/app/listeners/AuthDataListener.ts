import { Config } from '@core/env';
import { VDAuth } from '@platform/native-auth';
import { useStore } from '@vd/domain/useStore';
import { useEffect } from 'react';

/** Gives the native screens the agent's token whenever they ask. */
export function AuthDataListener() {
  const store = useStore();
  useEffect(
    () => VDAuth.onRequest(() => VDAuth.setData(store.info.access_token, Config.NATIVE_AUTH_TAG)),
    [store],
  );
  return null;
}
