import type { FetchPolicy } from '@orl/base/FetchPolicy';
import { createContext, useContext } from 'react';

export const Endpoint = {
  dev: 'DEVELOPMENT',
  stg: 'STAGING',
  prod: 'PRODUCTION',
} as const;
export type Endpoint = (typeof Endpoint)[keyof typeof Endpoint];

export type LogLevel = 'NONE' | 'ERROR' | 'VERBOSE';

/** What a developer has chosen. */
export interface DeveloperSettings {
  /** Whether the drawer can be opened. */
  registered: boolean;
  /** The environment of the operator that the app talks to. */
  endpoint: Endpoint;
  /** Of the calls that are logged: none, those that failed, or all. */
  logLevel: LogLevel;
  fetchLoggerEnabled: boolean;
  fetchPolicy: FetchPolicy;
  /** Whether an old build may go on. */
  bypassedUpdate: boolean;
}

interface Developer extends DeveloperSettings {
  register: () => void;
  change: (settings: Partial<DeveloperSettings>) => void;
}

export const defaultSettings: DeveloperSettings = {
  registered: false,
  endpoint: Endpoint.stg,
  logLevel: 'ERROR',
  fetchLoggerEnabled: false,
  fetchPolicy: 'no-cache',
  bypassedUpdate: false,
};

export const DeveloperContext = createContext<Developer>({
  ...defaultSettings,
  register() {},
  change() {},
});

/** Only builds of the team heed it. */
export const useDev = () => useContext(DeveloperContext);
