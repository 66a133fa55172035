import { Config } from '@core/env';
import { AppStore } from '@vd/domain/AppStore';
import { adCreditConsumptionOnPress, billingOnPress } from './billingPages';

const host = 'http://agents.example';
const pages = {
  DESKORA_WEB_HOST: host,
  BILLING_RECEIPTS_V2: 'http://new.example/receipts',
  REPORTS_AD_CREDITS_V2: 'http://new.example/ad-credits?of=ad-credits',
};
const navigation = { navigate: jest.fn() };
const opened = () => navigation.navigate.mock.calls.map(([, { uri }]) => uri);

function useAddresses(addresses: object) {
  const configs = { ENV_SELECT: 'Sandbox', ...addresses };
  new AppStore().configs.setConfigs({ en: configs, th: configs });
}

beforeEach(() => {
  jest.restoreAllMocks();
  navigation.navigate.mockReset();
  useAddresses(pages);
});

test.each([
  ['sg', 'en', `${host}/billing/receipts`],
  ['th', 'th', `${host}/billing/receipts`],
  ['th', 'en', `${host}/en/billing/receipts`],
] as const)('receipts in %s in "%s" are at %s', (COUNTRY, locale, uri) => {
  jest.replaceProperty(Config, 'COUNTRY', COUNTRY);

  billingOnPress(locale, navigation, 'Billing', false);

  expect(navigation.navigate).toHaveBeenCalledWith('WebView', {
    headerTitle: 'Billing',
    uri,
    interceptUrl: uri,
    useSafe: false,
    isRemoveHeader: false,
  });
});

test('a page with a header of its own has an address of its own', () => {
  billingOnPress('en', navigation, 'Billing', true);
  adCreditConsumptionOnPress('en', navigation, 'Credits', true, false);
  adCreditConsumptionOnPress('en', navigation, 'Credits', true, true);

  expect(opened()).toEqual([
    pages.BILLING_RECEIPTS_V2,
    pages.REPORTS_AD_CREDITS_V2,
    'http://new.example/totavo-credits?of=ad-credits',
  ]);
});

test('without any address nothing opens', () => {
  useAddresses({ DESKORA_WEB_HOST: '', BILLING_RECEIPTS_V2: '' });

  billingOnPress('en', navigation, 'Billing', true);

  expect(opened()).toEqual([]);
});
