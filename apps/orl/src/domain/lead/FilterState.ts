/** What the filters ask for. The codes of a lead itself are others. */
export const LeadQuality = { Hot: 'HOT', Warm: 'WARM', Others: 'COLD,NEW,OLD' } as const;

export const LeadType = {
  Active: 'ACTIVE_LISTING',
  Inactive: 'INACTIVE_LISTING',
  Profile: 'AGENT_PROFILE',
} as const;

export const RoleType = { Agent: 'AGENT', Consumer: 'CONSUMER' } as const;

export interface FilterOption {
  id: string;
  label: string;
  value: string;
  checked: boolean;
}

/**
 * The value comes before the label here, the other way round than in FilterOption. Both are
 * strings, so the compiler does not notice when a row has them swapped.
 */
type Row = [id: string, value: string, label: string];

/**
 * Only a row labelled exactly "All" starts out checked. No group below has such a row, so the
 * initial state has nothing chosen.
 */
export const constructCheckBoxData = (rows: Row[]) =>
  rows.map(([id, value, label]): FilterOption => ({ id, value, label, checked: label === 'All' }));

/** Each group is a list of options, of which an agent may choose several. */
export const FILTER_INITIAL_STATE = {
  leadQuality: constructCheckBoxData([
    ['hot', LeadQuality.Hot, 'Hot'],
    ['warm', LeadQuality.Warm, 'Warm'],
    ['others', LeadQuality.Others, 'Others'],
  ]),
  leadType: constructCheckBoxData([
    ['active', LeadType.Active, 'Active listings'],
    ['inactive', LeadType.Inactive, 'Inactive listings'],
    ['profile', LeadType.Profile, 'Profile'],
  ]),
  role: constructCheckBoxData([
    ['agent', RoleType.Agent, 'Agent'],
    ['consumer', RoleType.Consumer, 'Non-Agent'],
  ]),
  source: constructCheckBoxData([
    ['whatsapp2', 'WHATSAPP2', 'Vandelo & Orlenta WhatsApp'],
    ['whatsapp', 'WHATSAPP', 'WhatsApp'],
    ['email', 'EMAIL', 'Enquiry form'],
    ['call', 'CALL', 'Call'],
    ['phoneReveal', 'PHONE_REVEAL', 'Phone Reveal'],
  ]),
  unread: false,
};

/**
 * Derived from the initial state, so a group added there joins the type by itself.
 */
export type FilterState = typeof FILTER_INITIAL_STATE;
/**
 * A plain boolean has no options to list, so unread is kept apart.
 */
export type FilterGroup = Exclude<keyof FilterState, 'unread'>;

/**
 * A new group has to be added here by hand, or the count of filters in use passes over it.
 */
export const filterGroups = ['leadQuality', 'role', 'source', 'leadType'] as const;

/**
 * Keeps the order of the options. One entry may hold several codes: Hot and Others checked give
 * "HOT" and "COLD,NEW,OLD".
 */
export const checkedValues = (options: FilterOption[]) =>
  options.filter(({ checked }) => checked).map(({ value }) => value);
