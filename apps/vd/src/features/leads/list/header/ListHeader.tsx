import { Text } from '@tessel/text';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { localeSingularOrMultiple } from '@vd/shell/utilities/text';
import { observer } from 'mobx-react-lite';

/** How many leads the filters or the search have found. */
export const ListHeader = observer(() => {
  const { count } = useStore().leads.searchOptions;
  const { formatMessage } = useLocalize();
  return (
    <Text typography="body/xs" color="text/active/secondary">
      {formatMessage({ id: localeSingularOrMultiple('lead.search.result', count) }, { count })}
    </Text>
  );
});
