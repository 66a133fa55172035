import type { ValueOf } from '@vd/base/constants/ValueOf';
import dayjs from 'dayjs';
import { LeadType } from '../leadCodes';

export const FileFormatCodes = { Csv: 'csv', Xlsx: 'xlsx' } as const;
export type FileFormatCodes = ValueOf<typeof FileFormatCodes>;

/** How many days back. */
export const DateRangesCodes = { Past7: '7', Past30: '30', Past60: '60' } as const;
export type DateRangesCodes = ValueOf<typeof DateRangesCodes>;

export const LeadTypeCodes = {
  All: 'All',
  ListingLeads: LeadType.AgentListing,
  ProfileLeads: LeadType.AgentProfile,
} as const;
export type LeadTypeCodes = ValueOf<typeof LeadTypeCodes>;

/** The first moment of the first day, by the phone's clock. */
export const getStartDate = (range: DateRangesCodes) =>
  dayjs().subtract(Number.parseInt(range, 10), 'day').startOf('day').toISOString();

export const getLeadType = (type: LeadTypeCodes) =>
  type === LeadTypeCodes.All ? `${LeadType.AgentListing},${LeadType.AgentProfile}` : type;
