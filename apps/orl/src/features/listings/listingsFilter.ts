import { useEffect, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';

interface ListingsFilter {
  /** As the web applications write it: "SUSPENDED". */
  listingStatus: string;
  listingId?: string;
}

const FILTER_EVENT = 'updateListingsFilter';

/** Asked for before the tab of the listings was opened. */
let awaited: ListingsFilter | undefined;

/** Has the tab of the listings show those of a status. */
export function updateListingsFilter(filter: ListingsFilter) {
  awaited = filter;
  DeviceEventEmitter.emit(FILTER_EVENT, filter);
}

/** The filter that the tab has not applied yet. Only the latest counts. */
export function useListingsFilter() {
  const [filter, setFilter] = useState(awaited);
  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener(FILTER_EVENT, (given: ListingsFilter) => {
      if (given.listingStatus) setFilter(given);
    });
    return () => subscription.remove();
  }, []);

  function finish() {
    awaited = undefined;
    setFilter(undefined);
  }
  return { filter, finish };
}
