import { useState } from 'react';
import type { SalesMetadata } from '../services/answers';
import { type Query, useQuery } from '../state';

const nothing: SalesMetadata = {};

/** What there is in a place. The choices of before stay while newer ones load. */
export function useOffered(query: Query<SalesMetadata>) {
  const { data } = useQuery(query);
  const [last, keep] = useState(nothing);
  if (data && data !== last) keep(data);
  return data ?? last;
}
