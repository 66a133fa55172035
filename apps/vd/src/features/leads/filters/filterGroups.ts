import {
  FilterCategory,
  type FilterOption,
  LeadIntentFilter,
  type LeadLabel,
  LeadQualityFilter,
  LeadRoleFilter,
  LeadStatusFilter,
  LeadTypeFilter,
  type OptionGroup,
  PlatformFilter,
} from '../model';

export interface FilterGroup extends OptionGroup {
  title: string;
  data: (FilterOption & { title: string })[];
}

/** Names the values of a category by the keys of their texts. */
const group = (title: string, key: FilterCategory, titles: Record<string, string>) => ({
  title,
  data: Object.entries(titles).map(([value, name]) => ({ key, value, title: name })),
});

const groups: FilterGroup[] = [
  group('lead.filter.status', FilterCategory.Status, {
    [LeadStatusFilter.Unread]: 'lead.unread',
  }),
  group('lead.filter.lead.quality', FilterCategory.LeadQuality, {
    [LeadQualityFilter.Hot]: 'lead.filter.hot',
    [LeadQualityFilter.Warm]: 'lead.filter.warm',
    [LeadQualityFilter.Others]: 'lead.filter.others',
  }),
  group('lead.filter.role', FilterCategory.Role, {
    [LeadRoleFilter.Agent]: 'lead.filter.agent',
    [LeadRoleFilter.Other]: 'lead.filter.not_agent',
  }),
  group('lead.filter.intent', FilterCategory.LeadIntent, {
    [LeadIntentFilter.Seller]: 'lead.filter.seller',
    [LeadIntentFilter.Other]: 'lead.filter.others',
  }),
  group('lead.filter.type', FilterCategory.LeadType, {
    [LeadTypeFilter.Active]: 'lead.filter.active_listing',
    [LeadTypeFilter.Inactive]: 'lead.filter.inactive_listing',
    [LeadTypeFilter.Profile]: 'lead.filter.profile',
  }),
  group('lead.filter.via', FilterCategory.InterestedVia, {
    WHATSAPP: 'leads.whatsapp',
    EMAIL: 'leads.email',
    CALL: 'leads.call',
    PHONE_REVEAL: 'leads.view_phone',
  }),
  group('lead.filter.platform', FilterCategory.Platform, {
    [PlatformFilter.CobrokeTrendwell]: 'lead.filter.co_broke',
  }),
];

/** All that leads can be filtered by; the labels are the agent's own. */
export const filterGroups = (labels: LeadLabel[], translate: (id: string) => string) => [
  ...groups.map(({ title, data }) => ({
    title: translate(title),
    data: data.map((option) => ({ ...option, title: translate(option.title) })),
  })),
  {
    title: translate('lead.filter.labels'),
    data: labels.map(({ labelId, name }) => ({
      key: FilterCategory.Labels,
      value: labelId,
      title: name,
    })),
  },
];
