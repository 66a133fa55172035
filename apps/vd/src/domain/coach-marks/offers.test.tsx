import { Config } from '@core/env';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { useSuccessAlertInterval } from '@vd/app/listeners/SuccessNotice';
import { DEFAULT_FEATURES } from '@vd/base/constants/defaults';
import { localeContext } from '@vd/base/locale/localeContext';
import { AppStore } from '@vd/domain/AppStore';
import { useNativeAgentProfile, useVendaroNudges } from '@vd/domain/account/useNativeAgentProfile';
import { useIsAgentRatingAvailable, useUpsell } from '@vd/domain/availability';
import { usePublishListingConfirmationAlert } from '@vd/domain/listing/confirmations/usePublishListingConfirmationAlert';
import { useRepostListingConfirmationAlert } from '@vd/domain/listing/confirmations/useRepostListingConfirmationAlert';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { AlertDialogProvider } from '@vd/kit/overlays/alert-dialog/AlertDialogProvider';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { useVendaroPulse } from './useVendaroPulse';

let store: AppStore;
const formatMessage = ({ id }: { id: string }, values = {}) =>
  [id, ...Object.values(values)].join(' ');

const wrapper = ({ children }: PropsWithChildren) => (
  <localeContext.Provider value={{ locale: 'en', formatMessage }}>
    <StoreProvider value={store}>{children}</StoreProvider>
  </localeContext.Provider>
);

beforeEach(() => {
  jest.restoreAllMocks();
  jest.useFakeTimers({ now: new Date('2026-04-15T12:00:00Z') });
  store = new AppStore();
});

describe('what an agent is offered', () => {
  const offers = () => [
    renderHook(useIsAgentRatingAvailable, { wrapper }).result.current.isAgentRatingAvailable,
    renderHook(useUpsell, { wrapper }).result.current.upsellFeatureToggle.isAvailable({}),
    renderHook(useNativeAgentProfile, { wrapper }).result.current,
    renderHook(useVendaroNudges, { wrapper }).result.current,
  ];
  const all = () => {
    const flags = ['mobile-agent-rating', 'upsell-experiment', 'native-profile-v2'];
    const profile = ['agent-profile-v2', 'agent-profile-v2-entry-point'];
    store.features.data = Object.fromEntries([...flags, ...profile].map((flag) => [flag, true]));
    store.profile.profileData = { webUser: { accountRule: { accountType: 'NORMAL' } } };
    store.agentProfile.shouldShowSellerProfileSection = true;
  };

  test.each<[string, () => void, boolean[]]>([
    ['with everything on', () => {}, [true, true, true, true]],
    [
      'before the flags are there',
      () => {
        store.features.data = DEFAULT_FEATURES;
      },
      [false, false, false, false],
    ],
    ['while they are read again', () => store.features.status.begin(), [true, true, true, true]],
    [
      'in another market',
      () => jest.replaceProperty(Config, 'COUNTRY', 'my'),
      [false, false, true, true],
    ],
    [
      'as a developer of a company',
      () => {
        const accountRule = { accountType: 'CORPORATE', accountSubtype: 'DEVELOPER' };
        store.profile.profileData = { isCorporateAccount: true, webUser: { accountRule } };
      },
      [false, false, false, false],
    ],
    [
      'after a visit to the profile',
      () => {
        store.agentProfile.hasVisitedAgentProfileV2 = true;
      },
      [true, true, true, false],
    ],
    [
      'after the nudges have ended',
      () => jest.setSystemTime(new Date('2026-04-16T00:00:00Z')),
      [true, true, true, false],
    ],
  ])('%s', (_, change, expected) => {
    all();
    change();

    expect(offers()).toEqual(expected);
  });
});

function Repost({ credits }: { credits: number }) {
  const { show } = useRepostListingConfirmationAlert();
  return <Text onPress={() => show({ credits, onConfirm: () => {} })}>Repost</Text>;
}

const one = 'listings.credits_singular';
const many = 'listings.credits_plural';

test.each([
  [
    'sg',
    5,
    40,
    ['confirm_repost', `repost_description 5 ${many}`, `repost_sub_description 40 ${many}`],
  ],
  ['my', 5, 0, ['confirm_repost', `repost_description 5 ${many}`]],
  [
    'th',
    1,
    1200,
    [
      'confirm_paid_repost',
      `paid_repost_description 1 ${one}`,
      `paid_repost_sub_description 1,200 ${many}`,
    ],
  ],
  ['th', 0, 40, ['confirm_repost', `repost_description 0 ${many}`]],
] as const)(
  'in %s a repost for %i credits is confirmed with a balance of %i',
  (market, credits, balance, lines) => {
    jest.replaceProperty(Config, 'COUNTRY', market);
    store.balanceCredit.data = balance;
    render(
      <AlertDialogProvider>
        <Repost credits={credits} />
      </AlertDialogProvider>,
      { wrapper },
    );

    fireEvent.press(screen.getByText('Repost'));

    expect(screen.getAllByText(/^ad_product/).map((line) => line.props.children)).toEqual(
      lines.map((line) => `ad_product.${line}`),
    );
  },
);

function Publish() {
  const { show } = usePublishListingConfirmationAlert();
  return <Text onPress={() => show({ credits: 5, balance: 0, onConfirm: () => {} })}>Publish</Text>;
}

test.each([
  ['a balance that was read is told', undefined, 1],
  ['one that could not be read is not', new Error('offline'), 0],
])('before a listing is published, %s', (_, failure, count) => {
  store.balanceCredit.fetchInfo.end(failure);
  render(
    <AlertDialogProvider>
      <Publish />
    </AlertDialogProvider>,
    { wrapper },
  );

  fireEvent.press(screen.getByText('Publish'));

  expect(screen.getByText(/^listings.confirm_publish_description/)).toBeVisible();
  expect(screen.queryAllByText(/^listings.confirm_publish_sub_description/)).toHaveLength(count);
});

test('the success alert goes after its time, unless it went before', () => {
  const { appState } = store;
  renderHook(useSuccessAlertInterval, { wrapper });
  const turn = (isShown: boolean, time: number) => {
    appState.showNotificationAlert = isShown;
    jest.advanceTimersByTime(time);
    return appState.showNotificationAlert;
  };

  expect([turn(true, 4999), turn(false, 0), turn(true, 4999), turn(true, 1)]).toEqual([
    true,
    false,
    true,
    false,
  ]);
});

test('a nudge pulses once a day', () => {
  const pulse = () => {
    const { result } = renderHook(() => useVendaroPulse(true), { wrapper });
    act(() => jest.advanceTimersByTime(500));
    const { autoPlay, onAnimationFinish } = result.current;
    if (autoPlay) act(onAnimationFinish);
    return [autoPlay, result.current.autoPlay];
  };
  const once = [true, false];
  const never = [false, false];
  expect([pulse(), pulse()]).toEqual([once, never]);

  jest.setSystemTime(new Date('2026-04-16T12:00:00Z'));
  expect([pulse(), pulse()]).toEqual([once, never]);
});
