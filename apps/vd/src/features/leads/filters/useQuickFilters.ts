import { useStore } from '@vd/shell/hooks';
import {
  FilterCategory,
  LeadIntentFilter,
  LeadQualityFilter,
  LeadRoleFilter,
  setQuickFilterState,
} from '../model';
import { useFilterEvent } from './useFilterEvent';

interface QuickFilter {
  key: FilterCategory;
  value: string;
}

export const hotLeads: QuickFilter = {
  key: FilterCategory.LeadQuality,
  value: LeadQualityFilter.Hot,
};
export const agents: QuickFilter = { key: FilterCategory.Role, value: LeadRoleFilter.Agent };
export const sellers: QuickFilter = {
  key: FilterCategory.LeadIntent,
  value: LeadIntentFilter.Seller,
};

/** Switch single filter values on and off. Each resolves once the list shows the outcome. */
export function useQuickFilters() {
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
