import { createContext, useContext } from 'react';

export const Endpoint = {
  dev: 'DEVELOPMENT',
  stg: 'STAGING',
  prod: 'PRODUCTION',
} as const;
export type Endpoint = (typeof Endpoint)[keyof typeof Endpoint];

interface DeveloperSettings {
  /** The environment of the operator that the app talks to. */
  endpoint: Endpoint;
}

export const DeveloperContext = createContext<DeveloperSettings>({ endpoint: Endpoint.stg });

/** What a developer has chosen. Only builds of the team heed it. */
export const useDev = () => useContext(DeveloperContext);
