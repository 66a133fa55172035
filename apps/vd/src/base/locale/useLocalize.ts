import { useContext } from 'react';
import { localeContext } from './localeContext';

/** The language in use, and the texts in it. */
export const useLocalize = () => {
  const localization = useContext(localeContext);
  if (!localization) {
    throw new Error('useLocalize must be used within a localeContext.Provider.');
  }
  return localization;
};
