import { Platform } from 'react-native';

/** The cookies by which the operator's pages know the agent, and where they are shown. */
export const FormattedToken = (login: Record<string, string> | null) =>
  login
    ? [...Object.entries(login), ['platform', Platform.OS]].map(
        ([name, value]) => `${name}=${value}`,
      )
    : [];
