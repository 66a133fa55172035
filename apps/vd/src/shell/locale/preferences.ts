import { ThemeType } from '@vd/shell/constants/defaults';
import { LOCALIZATION_CONFIG } from '@vd/shell/constants/LOCALIZATION_CONFIG';
import type { SupportedLocale } from '@vd/shell/constants/markets';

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
