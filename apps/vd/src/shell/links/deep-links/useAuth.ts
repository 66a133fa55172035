import { Config } from '@core/env';
import { showDialog } from '@platform/dialogs';
import { LOGIN_STACK, SECOND_FACTOR } from '@vd/features/login/routes';
import { LOCALIZATION_CONFIG } from '@vd/shell/constants/LOCALIZATION_CONFIG';
import { useAnalytics, useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { NavigationService } from '@vd/shell/navigation/NavigationService';
import { openMainScreens } from '@vd/shell/navigation/openMainScreens';
import { toTitleCase } from '@vd/shell/utilities/text';
import { type LoginError, UNSUPPORTED_ACCOUNT_TYPE } from '@vd/state/session/loginErrors';
import { hasCredentials, isAutomationLink, readAutomationLink } from './automationLink';
import type { Link } from './storedLink';
import { useLinkOpener } from './useLinkOpener';

/** The login of a test that drives the app. */
export function useAuth() {
  const store = useStore();
  const { appState, auth, configs } = store;
  const { initiateSession } = useAnalytics();
  const { formatMessage } = useLocalize();
  const open = useLinkOpener();

  const tell = ({ name, message }: LoginError = {}) => {
    const isUnsupported = name === UNSUPPORTED_ACCOUNT_TYPE;
    const id = isUnsupported ? 'login.unsupported_account_type' : 'common.unexpected_error';
    showDialog({
      title: isUnsupported ? '' : formatMessage({ id: 'common.error' }),
      message: message || formatMessage({ id }),
    });
  };

  async function login(username: string, password: string, onDone?: () => void) {
    appState.isLoading = true;
    await auth.login(
      { username, password, grant_type: 'password' },
      (needsSecondFactor) => {
        if (needsSecondFactor) {
          NavigationService.navigate(LOGIN_STACK, { screen: SECOND_FACTOR });
          return;
        }
        store.listings.clear();
        initiateSession();
        openMainScreens(store);
        onDone?.();
      },
      tell,
    );
    appState.isLoading = false;
  }

  /** Does what an automation link asks for, in internal builds and while nobody is logged in. */
  async function loginIfNeeded(link: Link) {
    if (Config.FLAVOR !== 'internal') return;
    appState.isAutomationMode = isAutomationLink(link.url);
    if (!appState.isAutomationMode || !hasCredentials(link.url) || auth.agentId) return;

    const { username, password, environment, theme, ...chosen } = readAutomationLink(link.url);
    const { locale = appState.locale } = chosen;
    if (environment) {
      const ENV_SELECT = toTitleCase(environment);
      configs.setConfigs({ [locale]: { ...configs.getConfigs(locale), ENV_SELECT } });
    }
    if (!username || !password) {
      if (environment) showDialog({ title: 'Alert', message: 'Can not save endpoint!' });
      return;
    }
    if (locale !== appState.locale) {
      appState.isLoading = true;
      await LOCALIZATION_CONFIG[locale]?.(); // so that the screens need not wait for the texts
      appState.locale = locale;
    }
    if (theme) appState.theme = theme;
    await login(username, password, () => setTimeout(() => open(link), 500));
  }

  return { login, loginIfNeeded };
}
