import { Config } from '@core/env';
import { Application } from '@orl/base/application/Application';
import type { FetchPolicy } from '@orl/base/FetchPolicy';
import type { Login } from '@orl/domain/session/keepLogin';
import { type LoginTokens, loginModule } from '@platform/login-module';
import type { Settings } from '@platform/settings';
import { MediaApi } from './MediaApi';

interface Environment {
  origins: Settings['ORIGINS'];
  /** As the login service calls it. */
  name: 'PROD' | 'STG' | 'DEV';
}

const xMarket = 'MY';

/** What screens and services of the shell need to know of one environment of the operator. */
export function createAppContext({ origins, name }: Environment) {
  const core = `${origins.orlenta}/pro/pelmo`;
  return {
    mediaApi: new MediaApi(`${core}/image`, `${origins['orlenta-images']}/`),
    urls: createUrls(origins),
    authenticator: createAuthenticator({ origins, name }),
    vdExchangeConfig: {
      clientId: Config.EXCHANGE_CLIENT_ID,
      clientSecret: Config.EXCHANGE_CLIENT_SECRET,
    },
    apolloClientConfig: {
      uri: `${core}/graphql`,
      xMarket,
      xSource: 'app',
      fetchPolicy: 'no-cache' as FetchPolicy,
    },
  };
}

export type AppContextRecord = ReturnType<typeof createAppContext>;

/** None in a build that the login service does not know. */
function createAuthenticator({ origins, name }: Environment) {
  const { CLIENT_ID: clientId, CLIENT_SECRET: clientSecret } = Config;
  if (!clientId || !clientSecret) return null;
  const scheme = Application.deepLinkScheme + (Application.isInternal ? '-internal' : '');
  Authenticator.initialize({
    origin: origins.identity,
    clientId,
    clientSecret,
    clientType: 'CUSTOMER',
    redirectUrl: `${scheme}://auth`,
    options: { tokenExchangeFlow: true },
    environment: name,
    market: xMarket,
  }).catch(() => {});
  return Authenticator;
}

/** The pages and services that screens of the shell open, in the environment of the origins. */
function createUrls(origins: Settings['ORIGINS']) {
  const web = origins['orlenta-web'];
  const agentWeb = origins['agent-web'];
  return {
    auth: origins.identity,
    /** Ends in a query, to which the token is added. */
    kelpio: `${web}/pro/kelpio?source=app`,
    consumerWeb: web,
    /** The language is written behind it. */
    profile: `${web}/users/user-profile?lang=`,
    report: `${web}/pro/report`,
    privacyPolicy: `${web}/privacy-policy/`,
    termsAndConditions: `${web}/terms-and-conditions/`,
    leadManagement: origins['orlenta-events'],
    leads: `${web}/pro/leads`,
    leadSurvey: `${origins['help-web']}/lead-survey`,
    /** The id of the announcement belongs in the place of "{id}". */
    dashboard: `${web}/pro/dashboard/announcements/{id}`,
    marketAnalytics: `${web}/pro/market-analytics`,
    equirectangular: `${web}/player/preview?imgurl=${origins['orlenta-images']}/my-orlenta-original`,
    userGuide: `${web}/user-guide/`,
    termOfUse: `${web}/terms-of-use/`,
    notificationSettings: `${web}/users/settings/notifications`,
    listingOverviewUrl: `${web}/pro/listing/overview/`,
    listingManagementUrl: `${web}/pro/listings`,
    trendwell: `${web}/pro/trendwell`,
    listingCreationV3Url: `${web}/pro/listing-creation`,
    listingManagementV3Url: `${web}/pro/listing-management`,
    deskoraAccountUrl: `${agentWeb}/account`,
    deskoraUrl: agentWeb,
    vdAuthUrl: origins.login,
    unifiedListingOverviewUrl: `${web}/pro/listing-overview`,
    vandeloUrl: origins['portal-web'],
  };
}

async function loginOf(answer: Promise<LoginTokens>): Promise<Login> {
  const { accessToken, refreshToken, idToken } = await answer;
  return { auth_at: accessToken, auth_rt: refreshToken, auth_idt: idToken };
}

/** Logins, passwords and accounts of the brand. The message of a failure is JSON with a `code`. */
const Authenticator = {
  ...loginModule,
  emailLogin: (email: string, password: string) => loginOf(loginModule.emailLogin(email, password)),
  socialLogin: (provider: string, token: string) =>
    loginOf(loginModule.socialLogin(provider, token)),
  otpLogin: (recipient: string, otpId: string, otp: string) =>
    loginOf(loginModule.otpLogin(recipient, otpId, otp)),
};
