import { localeRecord, tokenRecord } from '@core/identity';
import { deviceStorage } from '@platform/storage';

const KEY = {
  languageCode: 'LanguageCode',
  uuid: 'UUID',
  user: 'User',
  referenceDataPropertyType: 'ReferenceDataPropertyType',
  authToken: 'AuthToken',
  isAutomationTest: 'IsAutomationTest',
  korvelNewFlowTooltip: 'KORVELNewFlowTooltip',
  hideSubWarning: 'HideSubscriptionExpiredWarning',
  notificationPermissionPrompted: 'NotificationPermissionPrompted',
  crossListingOnBoardingSlidePromptedV2: 'CrossListingOnBoardingSlidePromptedV2',
  displayRemainingCreditsIntroTooltipV2: 'DisplayRemainingCreditsIntroTooltipV2',
  displayStep1LocationDisclaimerCount: 'DisplayStep1LocationDisclaimer',
  trendwellOnboardingPopup: 'TrendwellOnboardingPopup',
  listingsV3OnboardingTooltip: 'ListingsV3OnboardingTooltip',
  listingsV3RedDot: 'ListingsV3RedDot',
  newKelpioOnboardingTooltip: 'NewKelpioOnboardingTooltip',
  vdExchangeToken: 'VDExchangeToken',
} as const;

/** Other parts of the app store some items as plain text. */
function decode(text: string | null) {
  try {
    return JSON.parse(text ?? '');
  } catch {
    return text;
  }
}

/** What the shell keeps on the phone across launches, as JSON. */
export const StringifyAsyncStorage = {
  KEY,

  setItem: (key: string, value: unknown) => deviceStorage.setItem(key, JSON.stringify(value)),

  /** Null for an item that was never stored. */
  getItem: async <Item = unknown>(key: string): Promise<Item | null> =>
    decode(await deviceStorage.getItem(key)),

  /** An item that is missing or empty has the default of its pair. */
  async multiGet<Item = unknown>(pairs: [key: string, fallback: Item][]) {
    const entries = pairs.map(
      async ([key, fallback]): Promise<[string, Item]> => [
        key,
        decode(await deviceStorage.getItem(key)) || fallback,
      ],
    );
    return new Map(await Promise.all(entries));
  },

  async multiSet(pairs: [key: string, value: unknown][]) {
    await Promise.all(pairs.map(([key, value]) => StringifyAsyncStorage.setItem(key, value)));
    return null;
  },

  removeItem: deviceStorage.removeItem,

  async multiRemove(keys: string[]) {
    await Promise.all(keys.map(deviceStorage.removeItem));
  },

  /** Forgets the login, and what was only said once to the agent who had it. */
  async clearToken() {
    tokenRecord().delete();
    localeRecord().delete();
    await StringifyAsyncStorage.multiRemove([
      KEY.authToken,
      KEY.notificationPermissionPrompted,
      KEY.vdExchangeToken,
    ]);
  },
};
