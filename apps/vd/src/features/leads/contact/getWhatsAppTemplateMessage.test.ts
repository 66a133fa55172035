import { provideHost } from '@vd/base/host';
import type { Lead } from '@vd/domain/lead/Lead';
import { readSettings } from '../../../../../../settings/readSettings.js';
import { getWhatsAppTemplateMessage } from './getWhatsAppTemplateMessage';

const agent = { agentId: 7, fullName: 'Mei Tan' };
const lead: Lead = {
  leadId: '1',
  leadType: 'AGENT_LISTING',
  listingId: 42,
  updatedOn: '2024-05-03T09:05:00',
  isRead: false,
  isContacted: false,
  listingDetails: { typeCode: 'RENT', localizedTitle: 'Orchard & Co' },
};

const read = (message: string) => JSON.parse(decodeURIComponent(message));
const write = (
  changes: Partial<Lead>,
  writer: { agentId: number; fullName?: string } = agent,
  portals: ('vd' | 'orl')[] = ['vd'],
  isShort = false,
) =>
  read(
    getWhatsAppTemplateMessage(
      ({ id }, values) => JSON.stringify({ id, ...values }),
      writer,
      { ...lead, ...changes },
      'Production',
      'en',
      portals,
      isShort,
    ),
  );

test.each<[Partial<Lead>, string, object]>([
  [
    {},
    'listing',
    { listingTitle: 'Orchard & Co', contactDate: '03 May 2024', contactTime: '09:05' },
  ],
  [{ listingDetails: undefined }, 'default', { agentFullName: 'Mei Tan' }],
  [{ isCoBrokeLead: true }, 'co_broke', { agentFullName: 'Mei Tan' }],
  [
    { leadType: 'AGENT_PROFILE', reasonForContact: 'LET' },
    'profile',
    { profileUrl: expect.stringMatching(/\/agent\/7$/) },
  ],
  [{ leadType: 'AGENT_PROFILE', reasonForContact: 'OTHER' }, 'default', {}],
  [
    { leadType: 'DEVELOPER_LISTING', updatedOn: undefined },
    'default',
    { contactDate: '', contactTime: '' },
  ],
])('a lead with %j is answered with the %s message', (changes, template, values) => {
  expect(write(changes)).toMatchObject({
    id: `lead.whatsapp.${template}_message_template`,
    ...values,
  });
});

test('the agent is named in the language of the message; without a name there are others', () => {
  const fullName = '<en>Somchai Dee</en><th>สมชาย ดี</th>';

  expect(write({}, { agentId: 7, fullName }).agentFullName).toBe('Somchai Dee');
  expect(write({}, { agentId: 7 }).id).toBe('lead.whatsapp.listing_message_template_empty');
});

test('each portal has its link, short or long', () => {
  expect(write({}, agent, ['vd', 'orl']).listingUrl).toMatch(
    /^http\S+\/listing\/42\nhttp\S+\/listing\/42$/,
  );
  expect(write({}, agent, ['vd'], true).listingUrl).toMatch(/^http\S+\/l\/42$/);
});

test('who gets an English message in Thailand is led to English pages', () => {
  const { ENDPOINTS } = readSettings({ BUILD_PROFILE: 'th' });
  provideHost({ configs: { getConfigs: () => ENDPOINTS } });
  const { profileUrl } = write({ leadType: 'AGENT_PROFILE', reasonForContact: 'BUY' });

  expect([profileUrl, write({}).listingUrl]).toEqual([
    expect.stringMatching(/\/en\/agent\/7$/),
    expect.stringMatching(/\/en\/listing\/42$/),
  ]);
});

test('nobody writes to nobody', () => {
  const formatMessage = () => 'text';

  expect(getWhatsAppTemplateMessage(formatMessage, null, lead, 'Production', 'en', [])).toBe('');
  expect(getWhatsAppTemplateMessage(formatMessage, agent, null, 'Production', 'en', [])).toBe('');
});
