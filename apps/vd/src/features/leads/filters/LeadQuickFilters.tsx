import { Chip } from '@tessel/chip';
import { injectViewId } from '@vd/kit/test-ids';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { setQuickFilterState } from '../model';
import { agents, hotLeads, sellers, useQuickFilters } from './useQuickFilters';

/** The filters that agents use most, one press each. */
export const LeadQuickFilters = observer(() => {
  const { leads } = useStore();
  const { formatMessage } = useLocalize();
  const { handleOnSelectQuality, handleOnSelectRole, handleOnSelectIntent } = useQuickFilters();

  return [
    { ...hotLeads, title: 'lead.quick.hot', onPress: handleOnSelectQuality },
    { ...agents, title: 'lead.quick.agent', onPress: handleOnSelectRole },
    { ...sellers, title: 'lead.quick.seller', onPress: handleOnSelectIntent },
  ].map(({ key, value, title, onPress }) => (
    <Chip
      key={key}
      active={setQuickFilterState({ key, value, filters: leads.filters })}
      disabled={leads.isEmptyData}
      onPress={onPress}
      {...injectViewId(`quick-filter-${value}`)}
    >
      <Chip.Text>{formatMessage({ id: title })}</Chip.Text>
    </Chip>
  ));
});
