import { Chip } from '@tessel/chip';
import { injectViewId } from '@vd/kit/test-ids';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import {
  FilterCategory,
  LeadIntentFilter,
  LeadQualityFilter,
  LeadRoleFilter,
  setQuickFilterState,
} from '../model';
import { useQuickFilters } from './useQuickFilters';

/** The filters that agents use most, one press each. */
export const LeadQuickFilters = observer(() => {
  const { leads } = useStore();
  const { formatMessage } = useLocalize();
  const { handleOnSelectQuality, handleOnSelectRole, handleOnSelectIntent } = useQuickFilters();

  return [
    {
      key: FilterCategory.LeadQuality,
      value: LeadQualityFilter.Hot,
      title: 'lead.quick.hot',
      onPress: handleOnSelectQuality,
    },
    {
      key: FilterCategory.Role,
      value: LeadRoleFilter.Agent,
      title: 'lead.quick.agent',
      onPress: handleOnSelectRole,
    },
    {
      key: FilterCategory.LeadIntent,
      value: LeadIntentFilter.Seller,
      title: 'lead.quick.seller',
      onPress: handleOnSelectIntent,
    },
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
