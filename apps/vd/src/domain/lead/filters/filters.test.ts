import type { Lead } from '../Lead';
import { INITIAL_FILTER_DATA, type LeadFilters } from './leadFilters';
import {
  checkIfLeadMatchesEnquirerSearch,
  checkIfLeadMatchesFilter,
  checkIfLeadMatchesListingSearch,
  matchesLeadTypeFilter,
} from './leadMatching';
import { filtersEmpty, setQuickFilterState, totalFilterCount } from './quickFilters';

test.each<[string, string, string[], boolean]>([
  ['status', 'NEW', ['NEW,READ'], false],
  ['status', 'NEW', ['NEW'], true],
  ['lead-quality', 'COLD', ['COLD, NEW,OLD'], true],
  ['lead-quality', 'HOT', [], false],
])('under %s, %s is on with %j: %s', (key, value, values, isOn) => {
  const filters = { ...INITIAL_FILTER_DATA, [key]: values };

  expect(setQuickFilterState({ key: key as keyof LeadFilters, value, filters })).toBe(isOn);
});

test.each<[Partial<LeadFilters>, number]>([
  [{}, 0],
  [{ status: ['NEW,READ'] }, 0],
  [{ status: ['NEW'], 'lead-quality': ['HOT', 'COLD,NEW,OLD'] }, 3],
])('%j counts %i filters', (filters, count) => {
  expect(totalFilterCount({ ...INITIAL_FILTER_DATA, ...filters })).toBe(count);
  expect(filtersEmpty({ ...INITIAL_FILTER_DATA, ...filters })).toBe(
    Object.keys(filters).length === 0,
  );
});

const listingLead: Lead = {
  leadId: '1',
  leadType: 'AGENT_LISTING',
  listingId: 77,
  isRead: false,
  isContacted: false,
  consumerName: 'Mei Tan',
  consumerMobile: '+6591234567',
  listingDetails: { statusCode: 'ACT', localizedTitle: 'Orchard Residences' },
  leadInsights: { leadQuality: 'OLD', role: 'AGENT' },
  lastInterestShownVia: 'WHATSAPP',
  labels: [{ labelId: 'l1', name: 'Ready', type: 'primary', backgroundColor: 'red' }],
};
const sellerLead: Lead = {
  leadId: '2',
  leadType: 'AGENT_PROFILE',
  reasonForContact: 'SELL',
  isRead: true,
  isContacted: false,
};

test.each<[Partial<LeadFilters>, string]>([
  [{}, 'both'],
  [{ status: ['NEW'] }, 'listing'],
  [{ status: ['NEW,READ'] }, 'both'],
  [{ 'lead-quality': ['COLD,NEW,OLD'] }, 'listing'],
  [{ 'lead-type': ['INACTIVE_LISTING'] }, 'none'],
  [{ 'lead-type': ['AGENT_PROFILE'] }, 'seller'],
  [{ leadIntent: ['SELL'] }, 'seller'],
  [{ leadIntent: ['BUY,RENT,OTHER,LET,LEASE'] }, 'none'],
  [{ leadIntent: ['SELL'], 'lead-type': ['ACTIVE_LISTING'] }, 'both'],
  [{ role: ['AGENT'], labels: ['l1'], 'interested-via': ['WHATSAPP'] }, 'listing'],
  [{ role: ['AGENT', 'CONSUMER'] }, 'both'],
  [{ platform: ['COBROKE_TRENDWELL'] }, 'none'],
])('filters %j let in: %s', (filters, expected) => {
  const matches = [listingLead, sellerLead].map((lead) =>
    checkIfLeadMatchesFilter(lead, { ...INITIAL_FILTER_DATA, ...filters }),
  );

  expect(matches).toEqual(
    { both: [true, true], listing: [true, false], seller: [false, true], none: [false, false] }[
      expected
    ],
  );
});

test('a listing without a status is neither active nor inactive', () => {
  expect(matchesLeadTypeFilter(sellerLead, ['INACTIVE_LISTING', 'ACTIVE_LISTING'])).toBe(false);
});

test.each([
  [checkIfLeadMatchesEnquirerSearch, 'mei t', true],
  [checkIfLeadMatchesEnquirerSearch, '+65 9123 4567', true],
  [checkIfLeadMatchesEnquirerSearch, 'orchard', false],
  [checkIfLeadMatchesListingSearch, 'orchard', true],
  [checkIfLeadMatchesListingSearch, '77', true],
  [checkIfLeadMatchesListingSearch, '7', false],
])('%p finds the lead by %j: %s', (matches, text, expected) => {
  expect(matches(listingLead, text)).toBe(expected);
});
