/*
 * Turns the comma-separated codes of a link into values for the filters of the lead list.
 * mapLeadFilters splits each parameter into upper-case codes, lets the function paired with its
 * category in the table translate them, then drops what DlFilterMatcher does not allow. The
 * records come out in the order of the table.
 */
import type { LinkParameters } from '@vd/base/links/addresses';
import {
  DlFilterMatcher,
  FilterCategory,
  LeadIntentFilter,
  LeadQualityFilter,
  LeadStatusFilter,
} from '@vd/domain/lead/filters/leadFilters';

const qualityOf = (codes: string[]) => {
  const others = LeadQualityFilter.Others.split(',');
  // The combined value needs both codes: HOT,COLD,NEW gives HOT and the combined value, while NEW
  // alone gives nothing.
  const hasOthers = codes.includes('COLD') && codes.includes('NEW');
  return [
    ...codes.filter((code) => !others.includes(code)),
    ...(hasOthers ? [LeadQualityFilter.Others] : []),
  ];
};

const intentOf = (codes: string[]) => {
  // Without the seller code the answer is Other, whatever else was given; seller with a further
  // code selects all intents.
  if (!codes.includes(LeadIntentFilter.Seller)) return [LeadIntentFilter.Other];
  return codes.length === 1 ? [LeadIntentFilter.Seller] : Object.values(LeadIntentFilter);
};

const statusOf = (codes: string[]) => [
  codes.includes('READ') && codes.includes('NEW') ? LeadStatusFilter.Read : LeadStatusFilter.Unread,
];

const asGiven = (codes: string[]) => codes;

/** The parameters of a link, what they filter, and how their codes become filter values. */
const parameters: [string, FilterCategory, (codes: string[]) => string[]][] = [
  ['quality', FilterCategory.LeadQuality, qualityOf],
  ['via', FilterCategory.InterestedVia, asGiven],
  ['type', FilterCategory.LeadType, asGiven],
  ['leadIntent', FilterCategory.LeadIntent, intentOf],
  ['role', FilterCategory.Role, asGiven],
  ['status', FilterCategory.Status, statusOf],
];

/** The filters of the lead list that a link asks for, one record for each category. */
export const mapLeadFilters = (link: LinkParameters) =>
  parameters.map(([name, category, valuesOf]) => {
    const given = link[name];
    const codes = given?.toUpperCase().split(',').filter(Boolean) ?? [];
    // An absent parameter must not reach valuesOf, because intentOf and statusOf return a value
    // even for an empty list.
    const values = given === undefined ? [] : valuesOf(codes);
    const allowed = DlFilterMatcher[category];
    // A category that has no entry in DlFilterMatcher keeps all its values.
    return { [category]: values.filter((value) => allowed?.includes(value) ?? true) };
  });
