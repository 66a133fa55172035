import { installationId } from '@core/app-info';
import { Config } from '@core/env';
import { localeRecord, lostLogins, refreshedTokens, refreshes, tokenRecord } from '@core/identity';
import { untilAnswered } from '@core/lifecycle';
import { NO_INTERNET_ERROR, RequestRetryType } from '@vd/base/constants/requests';
import { bffUrl, vdKb9BaseUrl } from '@vd/base/endpoints/urls';
import type { Resume } from '@vd/base/host';
import { logFailure } from '@vd/base/logging/logFailure';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { LOGIN_STACK } from '@vd/base/navigation/routes';
import { refusalOf, statusOf } from '@vd/base/network/failures';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { Retry } from '@vd/base/network/request';
import { cancelRequests } from '@vd/base/network/request';
import type { AppState } from '@vd/domain/AppState';
import { Profile } from '@vd/domain/account/Profile';
import { logOffline } from '@vd/domain/requests/logOffline';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import { makeAutoObservable, observableRef } from 'mobx';
import { getClientId, getHeader } from './clientHeaders';
import { isAccountSupported } from './isAccountSupported';
import {
  type LoginError,
  PROFILE_LOAD_FAILED,
  UNSUPPORTED_ACCOUNT_TYPE,
  USER_IS_NOT_AN_AGENT,
} from './loginErrors';
import {
  askForOtp,
  type Credentials,
  isSession,
  type LoginReply,
  MFA_REQUIRED,
  type OnFailure,
  renewedSession,
  type Verification,
} from './loginService';
import type { MfaMode } from './mfa';
import type { Session, User } from './Session';

/** Who is logged in. */
export class Auth {
  data: Session | null = null;
  /** The login reply that asked for a second factor. */
  mfaData: LoginReply | null = null;
  /** From the first refused request until there are new tokens. */
  isAccessTokenExpired = false;
  /** The refused requests, which wait for them. */
  onRefreshTokenRequestsQueue: Resume[] = [];

  /** The agent was logged out without having asked for it. */
  hasEnded = false;

  readonly status = new Progress();
  readonly refreshStatus = new Progress();
  readonly resendMfaStatus = new Progress();
  readonly verifyOtpStatus = new Progress();
  readonly resetPasswordFetchInfo = new Progress();

  readonly profile: Profile;

  constructor(private readonly appStateStore: AppState) {
    this.profile = new Profile(this, appStateStore);
    makeAutoObservable(this, { data: observableRef, mfaData: observableRef }, { autoBind: true });
    refreshedTokens.subscribe((tokens) => {
      // When the new tokens expire is not known.
      const unknown = { accessTokenExpiresAt: undefined, refreshTokenExpiresAt: undefined };
      if (this.data) this.renew({ ...this.data, ...unknown, ...tokens });
    });
    lostLogins.subscribe(() => {
      if (!this.data) return;
      // Until it is refused here, too, it is as good as before.
      tokenRecord().set(this.data);
      this.isAccessTokenExpired = true;
    });
  }

  get isLoggedIn() {
    return this.data !== null;
  }

  /** 0 while nobody is logged in. */
  get agentId() {
    return this.data?.user.agentId ?? 0;
  }

  /** Calls `onSuccess` with true when a second factor is needed. Offline, it calls neither. */
  async login(
    credentials: Credentials,
    onSuccess?: (needsSecondFactor?: true) => void,
    onFailure?: OnFailure,
  ) {
    this.isAccessTokenExpired = false;
    this.status.begin();
    let reply: LoginReply;
    try {
      reply = await this.ask<LoginReply>(
        '/jwt/login',
        { ...credentials, scope: credentials.scope ?? Config.SCOPE },
        {
          id: 'login',
          type: RequestRetryType.Snackbar,
          request: () => this.login(credentials, onSuccess, onFailure),
        },
      );
    } catch (failure) {
      const { error } = refusalOf(failure);
      this.status.end(error ?? failure);
      if (failure === NO_INTERNET_ERROR) logOffline('login');
      else onFailure?.(error);
      return;
    }
    if (reply.errors?.[0]?.name !== MFA_REQUIRED) {
      await this.postAuthSuccess(reply, onSuccess, onFailure);
      return;
    }
    this.mfaData = reply;
    this.status.end();
    onSuccess?.(true);
  }

  async verifyOtp(verification: Verification) {
    const { otp, mfaType, successCallback, failureCallback, postAuthErrorCallback } = verification;
    this.isAccessTokenExpired = false;
    this.verifyOtpStatus.begin();
    let reply: LoginReply;
    try {
      reply = await this.ask<LoginReply>('/mfa/verify', {
        token: this.challengeOf(mfaType),
        otp,
        grant_type: 'mfa_login',
        scope: Config.SCOPE,
      });
    } catch (failure) {
      failureCallback?.(refusalOf(failure).error);
      this.verifyOtpStatus.end(failure);
      logFailure('verifyOtp', failure);
      return;
    }
    await this.postAuthSuccess(reply, successCallback, postAuthErrorCallback);
    this.verifyOtpStatus.end(this.status.error);
  }

  async resendMfa(mode: MfaMode) {
    const { locale } = this.appStateStore;
    await perform({
      task: 'resendMfa',
      progress: this.resendMfaStatus,
      send: () =>
        NetworkService.post(
          `/mfa/resend?client_id=${getClientId(locale)}&locale=${locale}`,
          { data: { token: this.challengeOf(mode) } },
          { isAuth: true, headers: { 'Content-Type': 'application/x-www-form-urlencoded' } },
        ),
    });
  }

  /** Lets the owner of a session in, unless the app does not serve the account. */
  private async postAuthSuccess(reply: LoginReply, onSuccess?: () => void, onFailure?: OnFailure) {
    const refuse = (error: LoginError, report = onFailure) => {
      this.data = null;
      tokenRecord().delete();
      this.status.end(error);
      report?.(error);
    };

    if (!isSession(reply)) return refuse(reply.errors?.[0] ?? {});
    tokenRecord().set(reply);
    localeRecord().set(this.appStateStore.locale);
    const { user, accessToken } = reply;
    if (!user.roles?.includes('AGENT')) return refuse({ name: USER_IS_NOT_AN_AGENT });
    if (!(await this.profile.fetchProfile({ agentId: user.agentId, accessToken }))) {
      return refuse({ name: PROFILE_LOAD_FAILED }, () => onFailure?.());
    }
    if (!isAccountSupported(this.profile.profileData)) {
      this.profile.clear();
      return refuse({ name: UNSUPPORTED_ACCOUNT_TYPE });
    }
    this.data = reply;
    this.hasEnded = false;
    this.status.end();
    onSuccess?.();
  }

  /** Does nothing while nobody is logged in. */
  async refresh(
    tokens?: { refreshToken: string },
    onSuccess?: (accessToken: string) => void,
    onFailure?: (message: string) => void,
  ) {
    if (!this.data) return;
    const { refreshToken, user } = this.data;
    // A logout or the shared features may be faster.
    const isCurrent = () => this.data?.refreshToken === refreshToken;
    this.refreshStatus.begin();
    try {
      await refreshes.run(async () => {
        if (!isCurrent()) return;
        const request = {
          grant_type: 'refresh_token',
          refresh_token: tokens?.refreshToken ?? refreshToken,
        };
        const reply = await untilAnswered(
          () => this.ask<LoginReply>('/jwt/refresh-token', request),
          (failure) => statusOf(failure) === undefined && isCurrent(),
        );
        if (!this.data || !isCurrent()) return;
        const session = renewedSession(reply, this.data.user);
        tokenRecord().set(session);
        this.renew(session);
      });
      this.refreshStatus.end();
      if (this.data?.user.id === user.id) onSuccess?.(this.data.accessToken);
    } catch (failure) {
      this.refreshStatus.end(failure);
      if (isCurrent()) onFailure?.(refusalOf(failure).error?.message ?? '');
    }
  }

  /** Goes on with the old tokens: who waited for new ones learns why there are none, and the next request asks again. */
  postponeRefresh() {
    this.isAccessTokenExpired = false;
    const { error } = this.refreshStatus;
    for (const resume of this.onRefreshTokenRequestsQueue.splice(0)) resume(undefined, error);
  }

  /** Goes on with new tokens. The requests that waited for them go out in their order. */
  private renew(session: Session) {
    this.data = session;
    this.isAccessTokenExpired = false;
    for (const resume of this.onRefreshTokenRequestsQueue.splice(0)) resume(session.accessToken);
  }

  async getUserData(onSuccess?: () => void, onFailure?: () => void) {
    const { locale } = this.appStateStore;
    const isDone = await perform({
      progress: this.status,
      send: () =>
        NetworkService.get<Partial<User>>(
          '/users/me',
          {},
          { headers: getHeader(locale) },
          bffUrl(locale),
          '',
        ),
      show: (user) => {
        if (this.data) this.data = { ...this.data, user: { ...this.data.user, ...user } };
      },
    });
    (isDone ? onSuccess : onFailure)?.();
  }

  async resetPassword({ email }: { email: string }) {
    const { locale } = this.appStateStore;
    await perform({
      task: 'reseting password',
      progress: this.resetPasswordFetchInfo,
      send: () =>
        NetworkService.post<{ success?: boolean }>(
          '/users/resetpassword',
          { data: { email, region: Config.COUNTRY, locale } },
          { headers: getHeader(locale) },
          vdKb9BaseUrl(locale),
        ),
      show: (reply) => {
        if (!reply.success) this.resetPasswordFetchInfo.end(reply);
      },
    });
  }

  generateOTP(recipient: string) {
    const otpOptions = { length: 6, isNumeric: true, ttl: 300 };
    return askForOtp(this.appStateStore.locale, '/otp/generate', {
      recipient,
      id: installationId(),
      otpOptions,
    });
  }

  verifyMobileOTP(otp: string, otp_id: string) {
    return askForOtp(this.appStateStore.locale, '/otp/verify', { otp_id, otp });
  }

  logout() {
    tokenRecord().delete();
    localeRecord().delete();
    this.data = null;
    this.mfaData = null;
    this.isAccessTokenExpired = false;
    this.hasEnded = false;
    cancelRequests();
    for (const drop of this.onRefreshTokenRequestsQueue.splice(0)) drop();
    NavigationService.replace(LOGIN_STACK, {});
    this.appStateStore.hasListingsOnboardingTooltipShown = false;
    this.appStateStore.hasListingsRedDotShown = false;
  }

  private challengeOf(mode: MfaMode) {
    return this.mfaData?.errors?.[0]?.[mode]?.token;
  }

  private ask<Reply>(path: string, data: object, retry?: Retry) {
    const headers = getHeader(this.appStateStore.locale);
    return NetworkService.post<Reply>(path, { data }, { isAuth: true, headers, retry });
  }
}
