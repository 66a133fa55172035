import { createContext } from 'react';

/** Whether the app may begin: a newer bundle would start it again. */
export const UpToDateContext = createContext(true);
