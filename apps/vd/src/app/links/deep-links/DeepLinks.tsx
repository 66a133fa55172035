import { Config } from '@core/env';
import { showDialog } from '@platform/dialogs';
import { links } from '@platform/links';
import { LOCALIZATION_CONFIG } from '@vd/base/locale/LOCALIZATION_CONFIG';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { LOGIN_STACK, SECOND_FACTOR } from '@vd/base/navigation/routes';
import { toTitleCase } from '@vd/base/utilities/text/letterCase';
import type { AppStore } from '@vd/domain/AppStore';
import { useUtmCampaign } from '@vd/domain/analytics/campaign/UTMProvider';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { type LoginError, UNSUPPORTED_ACCOUNT_TYPE } from '@vd/domain/session/loginErrors';
import { openMainScreens } from '@vd/domain/session/openMainScreens';
import { useStore } from '@vd/domain/useStore';
import { reaction, when } from 'mobx';
import { useEffect, useEffectEvent, useRef } from 'react';
import { UI } from '../UI';
import {
  hasCredentials,
  isAutomationLink,
  readAutomationLink,
  withoutCredentials,
} from './automationLink';
import { type Link, storedLink } from './storedLink';

/** Links lead to screens that depend on the agent's flags. Nobody waits for them to be read once more. */
const canFollowLinks = ({ auth, features }: AppStore) =>
  auth.agentId > 0 && features.askedFor === auth.agentId;

/** Opens the links that come from outside, those from before the login after it. */
export function DeepLinks({ initialDeepLink }: { initialDeepLink?: Link | null }) {
  const store = useStore();
  const { loginIfNeeded } = useAuth();
  const open = useEffectEvent(useLinkOpener());

  const receive = useEffectEvent(async (link: Link) => {
    const wasLoggedIn = store.auth.agentId > 0;
    await loginIfNeeded(link);
    if (wasLoggedIn && canFollowLinks(store)) open(link);
    else if (!isAutomationLink(link.url)) await storedLink.keep(link);
  });

  const replay = useEffectEvent(async () => {
    const link = await storedLink.take();
    if (link) open(link);
  });

  /** An iPhone tells the link of the notification that started the app as a new one, too. */
  const waiting = useRef<string>(undefined);

  useEffect(
    () =>
      links.subscribe((url) => {
        if (url !== waiting.current) receive({ url });
      }),
    [],
  );

  useEffect(() => {
    if (!initialDeepLink) return;
    waiting.current = initialDeepLink.url;
    let timeout: ReturnType<typeof setTimeout>;
    const stopWaiting = when(
      () => store.dashboard.isDashboardMounted,
      () => {
        timeout = setTimeout(() => {
          waiting.current = undefined;
          receive(initialDeepLink);
        }, 1000);
      },
    );
    return () => {
      stopWaiting();
      clearTimeout(timeout);
    };
  }, [store, initialDeepLink]);

  useEffect(
    () =>
      reaction(
        () => canFollowLinks(store) && store.auth.data,
        (session) => {
          if (session) replay();
        },
        { fireImmediately: true },
      ),
    [store],
  );

  return null;
}

/** The login of a test that drives the app. */
function useAuth() {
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

/** Opens a link from outside, and remembers the campaign that it belongs to. */
function useLinkOpener() {
  const { handleLink } = useUtmCampaign();
  return (link: Link) => {
    const url = withoutCredentials(link.url);
    handleLink(url);
    UI.parserUrl({ url }, true);
  };
}
