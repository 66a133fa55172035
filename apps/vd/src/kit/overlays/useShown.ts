import { AgentScope } from '@core/lifecycle';
import { useEffect, useState } from 'react';
import { Shown } from './Shown';

/** What the overlay of one provider shows. It goes with the agent whom it was meant for. */
export function useShown<Content>() {
  const [shown] = useState(() => new Shown<Content>());
  useEffect(() => {
    const release = AgentScope.add(shown.close);
    return () => {
      release();
      shown.close();
    };
  }, [shown]);
  return shown;
}
