import { Config } from '@core/env';
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { AppStore } from '@vd/domain/AppStore';
import { getPageState } from '@vd/domain/carousel/CarouselPages';
import { StoreProvider } from '@vd/domain/StoreProvider';
import * as main from '@vd/domain/session/openMainScreens';
import { ZipponOnboardingScreen } from '@vd/features/ad-products/introductions/onboarding/ZipponOnboardingScreen';
import { ApexaAgentOnboardingScreen } from '@vd/features/apexa-agent/onboarding/ApexaAgentOnboardingScreen';
import { ONBOARDINGS as apexaAgent } from '@vd/features/apexa-agent/onboarding/ONBOARDINGS';
import { PromotedListingOnboardingScreen } from '@vd/features/promoted-listings/onboarding/PromotedListingOnboardingScreen';
import type { ReactNode } from 'react';
import { ONBOARDINGS as app } from './app/ONBOARDINGS';
import { OnboardingScreen } from './screens/OnboardingScreen';

let store: AppStore;
const goBack = jest.fn();
const navigation = { goBack } as unknown as NavigationProp<ParamListBase>;

beforeEach(() => {
  jest.clearAllMocks();
  store = new AppStore();
});

const inMarket = (market: 'my' | 'sg' | 'th') => jest.replaceProperty(Config, 'COUNTRY', market);
afterEach(() => jest.restoreAllMocks());

const open = (carousel: ReactNode, text = (id: string) => id) =>
  render(
    <StoreProvider value={store}>
      <localeContext.Provider value={{ locale: 'en', formatMessage: ({ id }) => text(id) }}>
        <NavigationContext value={navigation}>{carousel}</NavigationContext>
      </localeContext.Provider>
    </StoreProvider>,
  );
const press = (text: string) => fireEvent.press(screen.getByText(text));

test.each([
  [0, 4, 0, true, false],
  [170, 4, 0, true, false],
  [190, 4, 1, false, false],
  [1080, 4, 3, false, true],
  [0, 1, 0, true, false],
])('scrolled by %i of 360 points, %i slides show number %i', (offset, slides, page, ...arrows) => {
  const [leftDisabled, rightDisabled] = arrows;
  expect(getPageState(offset, 360, slides)).toEqual({ page, leftDisabled, rightDisabled });
});

test('each market is introduced to what it has', () => {
  const titles = (slides: { title?: string }[] = []) => slides.map(({ title }) => title);

  expect(app.sg?.en).toEqual([]);
  expect(app.th?.en).toBe(app.th?.th);
  expect(titles(app.my?.en)).toEqual([1, 2, 3, 4].map((id) => `onboarding.my.title_${id}`));
  expect(apexaAgent.my?.en?.map(({ cta }) => cta)).toEqual([
    undefined,
    ...Array(4).fill('common.skip'),
    'common.done',
  ]);
});

test('the app is introduced forwards and backwards, and then begins', () => {
  inMarket('my');
  const openMainScreens = jest.spyOn(main, 'openMainScreens').mockImplementation();
  open(<OnboardingScreen />);
  const title = () => screen.getByText(/title_\d$/).props.children;

  for (const id of [1, 2, 3]) {
    expect(title()).toBe(`onboarding.my.title_${id}`);
    press('common.next');
  }
  fireEvent.press(screen.getByRole('button', { name: 'kit.back' }));
  expect(title()).toBe('onboarding.my.title_3');
  press('common.next');
  press('common.get_started');

  expect(openMainScreens).toHaveBeenCalledWith(store);
  expect(store.appState.isNewInstall).toBe(false);
});

test('only the very words of the promise are bold', () => {
  open(<ZipponOnboardingScreen />, (id) =>
    id.endsWith('description_1') ? 'up to 8X more, up to 8 X, Up to 8X' : id,
  );
  expect(screen.getAllByText('up to 8X')).toHaveLength(1);

  press('common.skip');
  expect(store.appState.hasZipponOnboardingShown).toBe(true);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test.each([
  [false, ''],
  [true, '.ac'],
])('with ad credits %s, the way to pay is named', (isOn, ending) => {
  store.features.data = { 'promoted-listing-adcredits': isOn };
  open(<PromotedListingOnboardingScreen />);

  const descriptions = screen.getAllByText(/description/).map(({ props }) => props.children);
  expect(descriptions.map((id) => id.split('_').pop())).toEqual([`1${ending}`, '2', '3']);
});

test('Apexa Agent is introduced to those who want it now', () => {
  open(<ApexaAgentOnboardingScreen />);
  press('apexa_agent.onboarding.left_cta_1');
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(store.appState.hasApexaAgentOnboardingShown).toBe(false);

  press('apexa_agent.onboarding.right_cta_1');
  expect(screen.getByText('apexa_agent.onboarding.title_2')).toBeTruthy();
  expect(screen.queryByText('apexa_agent.onboarding.title_1')).toBeNull();
});

test('a market without slides is led back', () => {
  inMarket('th');
  open(<PromotedListingOnboardingScreen />);
  expect(goBack).toHaveBeenCalledTimes(1);
});
