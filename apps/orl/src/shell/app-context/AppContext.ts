import { Config } from '@core/env';
import { createContext, useContext } from 'react';
import { type AppContextRecord, createAppContext } from './createAppContext';

/** A build of the team puts the record of another environment in its place. */
export const AppContext = createContext<AppContextRecord>(
  createAppContext({ origins: Config.ORIGINS, name: 'PROD' }),
);

export const useAppContext = () => useContext(AppContext);
