import { useStore } from '@vd/shell/hooks';
import {
  FilterCategory,
  LeadIntentFilter,
  LeadQualityFilter,
  LeadRoleFilter,
  setQuickFilterState,
} from '../model';
import { useFilterEvent } from './useFilterEvent';

/** Switch single filter values on and off. Each resolves once the list shows the outcome. */
export function useQuickFilters() {
  const { leads } = useStore();
  const sendFilterEvent = useFilterEvent();

  const toggle = (key: FilterCategory, value: string) => async () => {
    const { filters } = leads;
    const values = setQuickFilterState({ key, value, filters })
      ? filters[key].filter((chosen) => chosen !== value)
      : [...filters[key], value];
    await leads.setQuickFilters(key, values);
    sendFilterEvent();
  };

  return {
    handleOnSelectQuality: toggle(FilterCategory.LeadQuality, LeadQualityFilter.Hot),
    handleOnSelectRole: toggle(FilterCategory.Role, LeadRoleFilter.Agent),
    handleOnSelectIntent: toggle(FilterCategory.LeadIntent, LeadIntentFilter.Seller),
  };
}
