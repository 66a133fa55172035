import { Chip } from '@tessel/chip';
import { useLocalize } from '@vd/base/locale/useLocalize';
import {
  FilterCategory,
  LeadIntentFilter,
  LeadQualityFilter,
  LeadRoleFilter,
} from '@vd/domain/lead/filters/leadFilters';
import { setQuickFilterState } from '@vd/domain/lead/filters/quickFilters';
import { useStore } from '@vd/domain/useStore';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import { useFilterEvent } from './useFilterEvent';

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

interface QuickFilter {
  key: FilterCategory;
  value: string;
}

const hotLeads: QuickFilter = {
  key: FilterCategory.LeadQuality,
  value: LeadQualityFilter.Hot,
};
const agents: QuickFilter = { key: FilterCategory.Role, value: LeadRoleFilter.Agent };
const sellers: QuickFilter = {
  key: FilterCategory.LeadIntent,
  value: LeadIntentFilter.Seller,
};

/** Switch single filter values on and off. Each resolves once the list shows the outcome. */
function useQuickFilters() {
  const { leads } = useStore();
  const sendFilterEvent = useFilterEvent();

  const toggle =
    ({ key, value }: QuickFilter) =>
    async () => {
      const { filters } = leads;
      const values = setQuickFilterState({ key, value, filters })
        ? filters[key].filter((chosen) => chosen !== value)
        : [...filters[key], value];
      await leads.setQuickFilters(key, values);
      sendFilterEvent();
    };

  return {
    handleOnSelectQuality: toggle(hotLeads),
    handleOnSelectRole: toggle(agents),
    handleOnSelectIntent: toggle(sellers),
  };
}
