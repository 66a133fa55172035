import { useStore } from '@vd/domain/useStore';
import { useEffect, useEffectEvent } from 'react';
import { keepSession } from './keepSession';
import { OthersAnalyticsMapper } from './OthersAnalyticsMapper';
import type { Session } from './Session';

interface Props {
  /** Gets the properties of the event `OTHERS_AUTO_LOGOUT`. */
  onAutoLogout: (properties: ReturnType<OthersAnalyticsMapper['map']>) => void;
}

/** Mounted once, it renews the session for as long as the app runs. */
export function RefreshToken({ onAutoLogout }: Props) {
  const store = useStore();
  const report = useEffectEvent((session: Session) =>
    onAutoLogout(new OthersAnalyticsMapper().map(session)),
  );
  useEffect(() => keepSession(store, report), [store]);
  return null;
}
