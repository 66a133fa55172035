import { Config, DebugApiEnvironmentRecord } from '@core/env';
import { Application } from '@orl/base/application/Application';
import { createContext, useContext } from 'react';
import { type AppContextRecord, createAppContext } from './createAppContext';

/** As the login service calls them. */
const names = { Production: 'PROD', Staging: 'STG', Integration: 'DEV' } as const;

const name = Application.isInternal ? names[DebugApiEnvironmentRecord.get()] : 'PROD';

export const AppContext = createContext<AppContextRecord>(
  createAppContext({ origins: Config.ORIGINS, name }),
);

export const useAppContext = () => useContext(AppContext);
