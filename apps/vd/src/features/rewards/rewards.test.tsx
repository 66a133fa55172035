import { Config } from '@core/env';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createFormatMessage } from '@vd/base/locale/createFormatMessage';
import { localeContext } from '@vd/base/locale/localeContext';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { getLocalizedUrl } from './getLocalizedUrl';
import { AllyloopRewardsScreen } from './screens/AllyloopRewardsScreen';
import { texts } from './texts/en';

const tierRewardUrl = 'https://agent-offers.example/gold';

test.each([
  [
    {
      tier: { code: 'GOLD', tierRewardUrl },
      rewardPoint: 1234567,
      nextUpdate: { date: '2025-03-01' },
    },
    ['Gold', '1,234,567 points', 'Next update: Mar 2025', 'View rewards', 'How to collect points'],
    ['You have been invited to our highest tier.'],
  ],
  [
    { tier: { code: 'ELITE', tierRewardUrl } },
    ['Elite', '0 points', 'View rewards'],
    ['Next update'],
  ],
  [
    { tier: { code: 'SOLITAIRE', tierRewardUrl }, rewardPoint: 5 },
    ['Solitaire', 'You have been invited to our highest tier.', 'View VIP rewards'],
    ['5 points', 'How to collect points'],
  ],
])('an agent with %j reads %j', (rewardsData, shown, hidden) => {
  const navigate = jest.fn();
  const store = new AppStore();
  Object.assign(store.profile, { rewardsData });
  render(
    <StoreProvider value={store}>
      <localeContext.Provider value={{ locale: 'en', formatMessage: createFormatMessage(texts) }}>
        <AllyloopRewardsScreen navigation={{ navigate }} />
      </localeContext.Provider>
    </StoreProvider>,
  );

  for (const text of shown) expect(screen.getByText(text)).toBeVisible();
  for (const text of hidden) expect(screen.queryByText(text, { exact: false })).toBeNull();
  fireEvent.press(screen.getByText(/^View/));
  expect(navigate.mock.calls).toEqual([
    ['WebView', expect.objectContaining({ uri: tierRewardUrl, useDefaultUserAgent: true })],
  ]);
});

test('agents in Thailand have a ladder of their own', () => {
  jest.replaceProperty(Config, 'COUNTRY', 'th');
  jest.isolateModules(() => {
    jest.doMock('@core/env', () => ({ Config }));
    const { getIsHighestTier, getIsRewardsVisible, REWARD_TIER_ICON_MAP } =
      require('@vd/domain/account/rewards/rewardTiers') as typeof import('@vd/domain/account/rewards/rewardTiers');
    expect(['BLACK', 'SOLITAIRE'].map(getIsHighestTier)).toEqual([true, false]);
    expect(['ELITE', 'BLACK'].map(getIsRewardsVisible)).toEqual([false, true]);
    expect(REWARD_TIER_ICON_MAP).toMatchObject({ ELITE: 'vd-star-rank', GOLD: 'vd-diamond-rank' });
  });
  jest.restoreAllMocks();
});

test.each([
  ['th', 'en', tierRewardUrl, 'https://agent-offers-en.example/gold'],
  ['th', 'en', 'https://agent-offers.example/gold-en', 'https://agent-offers.example/gold-en'],
  ['th', 'en', undefined, undefined],
  ['th', 'th', tierRewardUrl, tierRewardUrl],
  ['sg', 'en', tierRewardUrl, tierRewardUrl],
] as const)('in %s, in the language %s, %s opens as %s', (country, locale, url, expected) => {
  jest.replaceProperty(Config, 'COUNTRY', country);
  expect(getLocalizedUrl(locale, url)).toBe(expected);
  jest.restoreAllMocks();
});
