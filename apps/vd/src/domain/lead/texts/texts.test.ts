import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import type { EnquirerSharedPreferences } from '../EnquirerSharedPreferences';
import type { Lead } from '../Lead';
import {
  type EnquirerInsights,
  getBedsBathInsight,
  getLookingForInsight,
  getNoOfRecentlyContactedInsight,
} from './enquirerInsights';
import { type EnquirerPreference, getSharedPreferenceAttributes } from './enquirerPreferences';
import { interestedIn, leadSourceConversion } from './leadLabels';
import { formatTime, leadBody, leadEnquirer, leadTags } from './leadLines';

/** Shows the key, and the values behind it. */
const formatMessage = ({ id }: { id: string }, values = {}) =>
  [id, ...Object.values(values)].join(' ');

test.each<[EnquirerPreference, EnquirerSharedPreferences, string | undefined]>([
  ['Pets', { hasPets: false }, 'common.no'],
  ['Pets', {}, undefined],
  ['Pets', { hasPets: null }, undefined],
  ['LeaseTerm', { leaseTerm: '' }, undefined],
  ['MoveInDate', { moveInDate: '2024-05-03' }, '03 May 2024'],
  ['MoveInDate', { moveInDate: 'as soon as possible' }, 'as soon as possible'],
  [
    'NumberOfOccupants',
    { occupantAdults: 2, occupantChildren: 1 },
    'lead.details.occupants.adults_plural 2, lead.details.occupants.children_singular 1',
  ],
  ['NumberOfOccupants', { occupantAdults: 0 }, undefined],
  ['Budget', { minPrice: 500_000, maxPrice: 650_000 }, 'S$ 500,000 - S$ 650,000'],
  ['SellPrice', { maxPrice: 650_000 }, 'lead.details.budget.up.to S$ 650,000'],
])('the preference %s of %j reads %j', (key, preferences, description) => {
  expect(getSharedPreferenceAttributes(key, preferences, formatMessage)?.description).toBe(
    description,
  );
});

test('a preference has a title and an id', () => {
  expect(getSharedPreferenceAttributes('Nationality', { isCitizen: true }, formatMessage)).toEqual({
    title: 'Singapore lead.details.preferences.citizen',
    description: 'common.yes',
    id: 'preference-nationality',
  });
  expect(
    getSharedPreferenceAttributes('PreApprovedLoan', { hasPreApprovedLoan: true }, formatMessage)
      ?.id,
  ).toBe('preference-pre-approved-loan');
});

test.each([
  ['3 Beds - 2 Baths', 'lead.details.no.bedrooms.bathrooms.desc 3 2'],
  ['12 Beds - 10 Baths', 'lead.details.no.bedrooms.bathrooms.desc 12 10'],
  ['Studio', 'lead.details.no.bedrooms.bathrooms.desc S 0'],
  [undefined, 'Not Available'],
])('the rooms %j read %j', (prefConfig1, description) => {
  expect(getBedsBathInsight({ prefConfig1 }, formatMessage).description).toBe(description);
});

test('insights of an enquirer', () => {
  const contacted = (recentAgentContacts?: number) =>
    getNoOfRecentlyContactedInsight(
      { recentAgentContacts },
      formatMessage,
      localeSingularOrMultiple,
    ).description;

  const lookingFor = (insights: EnquirerInsights) =>
    getLookingForInsight(insights, formatMessage).description;

  expect([
    lookingFor({ prefPropType1: 'Condo', prefDistrictName1: 'Bedok' }),
    lookingFor({ prefDistrictName1: 'Bedok' }),
    lookingFor({}),
  ]).toEqual(['lead.details.looking.for.address Condo Bedok', 'Bedok', 'Not Available']);
  expect([contacted(), contacted(10), contacted(11)]).toEqual([
    'lead.details.recently.contacts_singular 1',
    'lead.details.recently.contacts_plural 10',
    'lead.details.recently.contacts_more_than_ten_agents',
  ]);
});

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
