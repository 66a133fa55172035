import type { Login } from '@orl/state/session';
import { type LoginTokens, loginModule } from '@platform/login-module';

async function loginOf(answer: Promise<LoginTokens>): Promise<Login> {
  const { accessToken, refreshToken, idToken } = await answer;
  return { auth_at: accessToken, auth_rt: refreshToken, auth_idt: idToken };
}

/** Logins, passwords and accounts of the brand. The message of a failure is JSON with a `code`. */
export const Authenticator = {
  ...loginModule,
  emailLogin: (email: string, password: string) => loginOf(loginModule.emailLogin(email, password)),
  socialLogin: (provider: string, token: string) =>
    loginOf(loginModule.socialLogin(provider, token)),
  otpLogin: (recipient: string, otpId: string, otp: string) =>
    loginOf(loginModule.otpLogin(recipient, otpId, otp)),
};
