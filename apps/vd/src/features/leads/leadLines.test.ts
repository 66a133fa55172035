import type { Lead } from '@vd/domain/lead/Lead';
import { interestedIn, leadSourceConversion } from './leadLabels';
import { formatTime, leadBody, leadEnquirer, leadTags } from './leadLines';

/** Shows the key, and the values behind it. */
const formatMessage = ({ id }: { id: string }, values = {}) =>
  [id, ...Object.values(values)].join(' ');

test('labels of wire codes', () => {
  expect(leadSourceConversion({ formatMessage, value: 'PHONE_REVEAL' })).toBe('leads.view_phone');
  expect(leadSourceConversion({ formatMessage })).toBe('Not Available');
  expect(interestedIn('LET', formatMessage)).toBe('lead.enquirer.interest.letting');
  expect(interestedIn(undefined, formatMessage)).toBe('');
});

const listingLead: Lead = {
  leadId: '1',
  leadType: 'AGENT_LISTING',
  isRead: false,
  isContacted: false,
  listingDetails: { typeCode: 'SALE', localizedTitle: 'Orchard Residences' },
  leadInsights: { leadQuality: 'HOT', role: 'AGENT' },
};
const sellerLead: Lead = {
  ...listingLead,
  leadType: 'AGENT_PROFILE',
  reasonForContact: 'SELL',
  leadInsights: undefined,
};

test.each<[Lead, string]>([
  [listingLead, 'lead.reasonForContact.buy · Orchard Residences'],
  [{ ...listingLead, listingDetails: undefined }, ' · -'],
  [sellerLead, 'lead.reasonForContact.sell · Profile'],
  [
    { ...sellerLead, consumerSharedPreferences: { address: '1 Orchard Rd' } },
    'lead.reasonForContact.sell · 1 Orchard Rd',
  ],
  [{ ...sellerLead, reasonForContact: 'LEASE' }, 'lead.reasonForContact.let · Profile'],
])('a lead in one line %#', (lead, line) => {
  expect(leadBody(formatMessage, lead)).toBe(line);
});

test('marks of a lead, as far as the package shows them', () => {
  const all = ['leadQuality', 'leadEnquirerType'];

  expect(leadTags(listingLead, all)).toEqual(['HOT', 'Agent']);
  expect(leadTags(listingLead, [])).toEqual([]);
  expect(leadTags({ ...listingLead, leadInsights: { leadQuality: 'COLD' } }, all)).toEqual([]);
  expect(leadTags(sellerLead, [])).toEqual(['Seller']);
  expect([listingLead, sellerLead].map(leadEnquirer)).toEqual(['Agent', undefined]);
});

test('a time of today, a day of any other date', () => {
  jest.useFakeTimers({ now: new Date(2024, 4, 3, 12) });

  expect(formatTime('2024-05-03T09:05:00')).toBe('9:05 AM');
  expect(formatTime('2024-05-02T09:05:00')).toBe('02 May');

  jest.useRealTimers();
});
