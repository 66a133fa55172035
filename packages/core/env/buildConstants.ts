import { Config } from './Config';

export const SENTRY_DSN = Config.SENTRY_DSN;
export const SENTRY_SAMPLE_RATE = Number(Config.SENTRY_SAMPLE_RATE);
export const BUILD_PROFILE = Config.BUILD_PROFILE;
