import { ServerErrorView } from '@vd/kit/server-error-view';
import { type Refreshable, RefreshableState } from './RefreshableState';

/** The listings could not be had. What was shown before does not answer the agent's question. */
export const ListingsFailure = (refreshable: Refreshable) => (
  <RefreshableState {...refreshable}>
    <ServerErrorView onPressTryAgain={refreshable.onRefresh} />
  </RefreshableState>
);
