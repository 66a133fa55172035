import { ServerErrorView } from '@vd/kit/server-error-view';
import { useStore } from '@vd/shell/hooks';
import { observer } from 'mobx-react-lite';
import { LeadsPlaceholder } from './LeadsPlaceholder';
import { ListEmpty } from './ListEmpty';

/** Stands where leads would be: they are on the way, could not be had, or there are none. */
export const NoLeadsShown = observer(() => {
  const { leads } = useStore();
  const { loading, loaded, error } = leads.fetchInfo;
  if (loading || !loaded) return <LeadsPlaceholder />;
  if (error || leads.isOutdated) {
    return <ServerErrorView onPressTryAgain={() => leads.refreshLeads()} />;
  }
  return <ListEmpty />;
});
