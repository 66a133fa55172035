export { BuildProfile, type BuildProfileId } from './BuildProfile';
export { BUILD_PROFILE, SENTRY_DSN, SENTRY_SAMPLE_RATE } from './buildConstants';
export { buildProfileId } from './buildProfileId';
export { Config } from './Config';
export { type DebugApiEnvironment, DebugApiEnvironmentRecord } from './DebugApiEnvironmentRecord';
export { EnvModule } from './EnvModule';
export { brandOf, marketOf, marketplaceOf } from './profileCodes';
