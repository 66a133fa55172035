import { ofMarket } from '@vd/base/constants/markets';
import {
  type ApexaAgentTabKey,
  ApexaAgentTabKeys,
  type ManageBookingTabKey,
  ManageBookingTabKeys,
} from '@vd/domain/placements/placementKeys';

const { Insights, ListingPriority, Extension, Summary } = ManageBookingTabKeys;
const { RetailDistrict, OfficeDistrict, IndustrialDistrict, Others } = ApexaAgentTabKeys;

const titles: Record<ManageBookingTabKey, string> = {
  [Insights]: 'Insights',
  [ListingPriority]: 'Listing Priority',
  [Extension]: 'Extension',
  [Summary]: 'Summary',
};

/** The title of the screen, by the page on show. */
export const headerTitles: Record<ManageBookingTabKey, string> = {
  [Insights]: 'apexa_agent.manage_booking.project_insights_header_title',
  [ListingPriority]: 'apexa_agent.manage_booking.listing_priority_header_title',
  [Extension]: 'apexa_agent.manage_booking.extention_header_title',
  [Summary]: 'apexa_agent.manage_booking.summary_header_title',
};

const all = [Insights, ListingPriority, Extension, Summary];
const withoutPriority = [Insights, Extension, Summary];

/** Slots that offer less than the others of their market. */
const exceptions = ofMarket<Partial<Record<ApexaAgentTabKey, ManageBookingTabKey[]>>>({
  sg: {
    [RetailDistrict]: withoutPriority,
    [OfficeDistrict]: withoutPriority,
    [IndustrialDistrict]: withoutPriority,
    [Others]: [Extension, Summary],
  },
  my: {},
  th: {},
});

/** What an agent can look after for a booked slot. */
export const getManageTabs = (tabKey: ApexaAgentTabKey) =>
  (exceptions[tabKey] ?? all).map((key) => ({ key, title: titles[key] }));
