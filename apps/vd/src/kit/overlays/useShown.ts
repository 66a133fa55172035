import { useEffect, useState } from 'react';
import { Shown } from './Shown';

/** What the overlay of one provider shows. */
export function useShown<Content>() {
  const [shown] = useState(() => new Shown<Content>());
  useEffect(() => shown.close, [shown]);
  return shown;
}
