import { LOCALIZATION_CONFIG } from '@vd/app/texts/LOCALIZATION_CONFIG';
import { ThemeType } from '@vd/base/constants/defaults';
import type { SupportedLocale } from '@vd/base/constants/markets';

/** What the agent has chosen. */
interface Preferences {
  readonly locale: SupportedLocale;
  readonly theme: string;
}

let preferences: Preferences = { locale: LOCALIZATION_CONFIG.default, theme: ThemeType.Default };

/** The app state announces itself here; until then a fresh installation's choices hold. */
export const providePreferences = (appState: Preferences) => {
  preferences = appState;
};

export const getPreferences = () => preferences;
