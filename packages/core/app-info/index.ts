export { BuildProfile } from '@core/env';
export { UserAgent } from '@platform/user-agent';
export { ensureInstallationId, installationId } from './installationId';
