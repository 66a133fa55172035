/*
 * Passes the colour of an alert to its parts. The colour is wrapped in an object so that an alert
 * without one differs from having no alert around, which throws.
 */
import { createContext, useContext } from 'react';

export type AlertColor = 'light' | 'dark' | 'orange' | 'red' | 'green' | 'gray';

const AlertContext = createContext<{ color?: AlertColor } | undefined>(undefined);

export const AlertContextProvider = AlertContext.Provider;

/** The colour of the alert around a part. */
export function useAlert() {
  const alert = useContext(AlertContext);
  if (!alert) throw new Error("Component must be wrapped within Tessel's Alert");
  return alert.color;
}
