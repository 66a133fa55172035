import { englishForSingapore } from '@vd/app/texts/loaders';
import { createFormatMessage } from '@vd/base/locale/createFormatMessage';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import type { Lead } from '@vd/domain/lead/Lead';
import { leadBody, leadCaption } from './leadCardTexts';

let formatMessage: FormatMessage;
beforeAll(async () => {
  formatMessage = createFormatMessage(await englishForSingapore());
});
const listing = { localizedTitle: 'The Sail', typeCode: 'SALE' } as const;

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 6, 12) }));
afterEach(() => jest.useRealTimers());

test.each<[Partial<Lead>, body: string, caption: string]>([
  [{ listingDetails: listing, updatedOn: '2024-03-06T09:05:00' }, 'The Sail', 'Buy · 9:05 AM'],
  [{ listingDetails: listing }, 'The Sail', 'Buy · 05 Mar 2024'],
  [{ listingDetails: { localizedTitle: '' } }, '-', '05 Mar 2024'],
  [{ leadType: 'DEVELOPER_LISTING', reasonForContact: 'LEASE' }, '-', 'Let · 05 Mar 2024'],
  [{ leadType: 'AGENT_PROFILE', reasonForContact: 'RENT' }, 'Profile', 'Rent · 05 Mar 2024'],
  [
    {
      leadType: 'AGENT_PROFILE',
      reasonForContact: 'SELL',
      consumerSharedPreferences: { address: '' },
    },
    'Profile',
    'Sell · 05 Mar 2024',
  ],
  [{ updatedOn: undefined }, '-', ''],
])('%j is about "%s", "%s"', (changes, body, caption) => {
  const lead: Lead = {
    leadId: '1',
    leadType: 'AGENT_LISTING',
    isRead: false,
    isContacted: false,
    updatedOn: '2024-03-05T23:59:00',
    ...changes,
  };

  expect([leadBody(lead), leadCaption(formatMessage, lead)]).toEqual([body, caption]);
});
