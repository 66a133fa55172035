import { SheetHost } from '@core/sheets';
import { GatewayProvider } from '@core/sheets/GatewayProvider';
import { links } from '@platform/links';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { englishForSingapore } from '@vd/app/texts/loaders';
import { createFormatMessage } from '@vd/base/locale/createFormatMessage';
import { localeContext } from '@vd/base/locale/localeContext';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import { segmentAnalyticsContext } from '@vd/domain/analytics/segmentAnalyticsContext';
import {
  RvxFeatureKey,
  TrendwellFeatureKey,
  ZipponProFeatureKey,
} from '@vd/domain/entitlements/entitlementKeys';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { GlobalToastProvider } from '@vd/kit/overlays/global-toast/GlobalToastProvider';
import {
  getRvxPackUpgradeScreenInfo,
  getTrendwellPackUpgradeScreenInfo,
  getZipponProPackUpgradeScreenInfo,
  type PackUpgradeScreenInfo,
} from './packUpgradeScreenInfo';
import { PackUpgradeScreen } from './screens/PackUpgradeScreen';

jest.mock('expo-clipboard', () => ({ setStringAsync: async () => true }));

let formatMessage: FormatMessage;
beforeAll(async () => {
  formatMessage = createFormatMessage(await englishForSingapore());
});

test.each([
  [getRvxPackUpgradeScreenInfo, RvxFeatureKey, [0, 3, 0, 0, 0]],
  [getTrendwellPackUpgradeScreenInfo, TrendwellFeatureKey, [2, 2, 3, 3]],
  [getZipponProPackUpgradeScreenInfo, ZipponProFeatureKey, [3]],
])('every feature of a package has its name and its benefits', (getInfo, features, counts) => {
  const infos = Object.values(features).map((key) => getInfo(formatMessage, key, 'trendwell'));

  expect(infos.map(({ benefits }) => benefits.length)).toEqual(counts);
  const shown = infos.flatMap(({ headerTitle, benefits }) => [
    headerTitle,
    ...benefits.flatMap(({ title, description }) => [title, description]),
  ]);
  // A text that is missing shows as its key.
  expect(shown.filter((text) => /^Unlock $|\w\.\w/.test(text))).toEqual([]);
});

test.each([null, { name: 'Daniel Koh' }])(
  'without an account manager to reach the agent is led to customer support',
  (manager) => {
    const info = getTrendwellPackUpgradeScreenInfo(formatMessage, 'share', 'trendwell', manager);

    expect(info.tracking.contact_type).toBe('customer_support');
    expect(info.contactModal.contactInfo).toMatchObject({
      title: 'Customer care',
      contactMethods: [
        { label: '+65 6000 0000', href: 'tel:+6560000000' },
        { label: 'support@deskora.example', href: 'mailto:support@deskora.example' },
      ],
    });
  },
);

const openScreen = (params: PackUpgradeScreenInfo, sendEvent = jest.fn()) =>
  render(
    <StoreProvider>
      <localeContext.Provider value={{ locale: 'en', formatMessage }}>
        <segmentAnalyticsContext.Provider value={{ sendEvent } as never}>
          <GlobalToastProvider>
            <GatewayProvider>
              <PackUpgradeScreen route={{ params }} />
              <SheetHost />
            </GatewayProvider>
          </GlobalToastProvider>
        </segmentAnalyticsContext.Provider>
      </localeContext.Provider>
    </StoreProvider>,
  );

test('an agent reaches the account manager from the screen of a feature', async () => {
  const sendEvent = jest.fn();
  const open = jest.spyOn(links, 'open').mockResolvedValue(true);
  const manager = { name: 'Daniel Koh', email: 'daniel@deskora.example' };
  const params = getTrendwellPackUpgradeScreenInfo(
    formatMessage,
    'priceChange',
    'trendwell',
    manager,
  );
  openScreen(params, sendEvent);

  fireEvent.press(screen.getByText('Contact us to upgrade'));
  expect(screen.getByText('Daniel Koh')).toBeVisible();
  fireEvent.press(screen.getByText('daniel@deskora.example'));
  fireEvent.press(screen.getByLabelText('Copy daniel@deskora.example'));

  expect(await screen.findByText('Copied to clipboard')).toBeVisible();
  expect(open.mock.calls).toEqual([['mailto:daniel@deskora.example']]);
  const common = { product: 'trendwell', feature: 'priceChange', contact_type: 'account_manager' };
  expect(
    sendEvent.mock.calls.map(([, event, { eventPayLoad }]) => [event, JSON.parse(eventPayLoad)]),
  ).toEqual([
    ['contact_page_landing', common],
    ['cta_click', { ...common, cta_type: 'click_email' }],
    ['cta_click', { ...common, cta_type: 'copy_email' }],
  ]);
});

test('a copy is confirmed for five seconds, however often the agent copies meanwhile', async () => {
  jest.useFakeTimers();
  openScreen(getTrendwellPackUpgradeScreenInfo(formatMessage, 'share', 'trendwell', null));
  fireEvent.press(screen.getByText('Contact us to upgrade'));
  const copyAndWait = async (time: number) => {
    fireEvent.press(screen.getByLabelText('Copy support@deskora.example'));
    await act(() => jest.advanceTimersByTimeAsync(time));
    return screen.queryByText('Copied to clipboard') !== null;
  };

  expect([await copyAndWait(3000), await copyAndWait(2100)]).toEqual([true, false]);
  expect(await copyAndWait(100)).toBe(true);
  fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText('Copied to clipboard')).toBeNull();
  jest.useRealTimers();
});
