import { useAtomValue } from 'jotai';
import { useState } from 'react';
import type { SalesMetadata } from '../services';
import { statusOf, type useQuery } from '../state/queryAtom';

type Query = Parameters<typeof useQuery<SalesMetadata>>[0];

const nothing: SalesMetadata = {};

/** What there is in a place. The choices of before stay while newer ones load. */
export function useOffered(query: Query) {
  const { data } = statusOf(useAtomValue(query));
  const [last, keep] = useState(nothing);
  if (data && data !== last) keep(data);
  return data ?? last;
}
