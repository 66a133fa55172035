import { buildSettings, type Settings } from '@platform/settings';
import { DebugApiEnvironmentRecord } from './DebugApiEnvironmentRecord';

const { FLAVOR, ENVIRONMENTS, ORIGINS } = buildSettings;

/** The settings of this build. One of the team talks to the environment that a developer has chosen. */
export const Config: Settings = {
  ...buildSettings,
  ORIGINS:
    FLAVOR === 'internal' && ENVIRONMENTS ? ENVIRONMENTS[DebugApiEnvironmentRecord.get()] : ORIGINS,
};
