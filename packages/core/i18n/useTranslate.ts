import { useCallback } from 'react';
import { t } from './i18n';

/** The texts of one feature. The language stays the same for the whole run. */
export const useTranslate = (namespace: string) =>
  useCallback(
    (key: string, values?: Record<string, unknown>) => t(key, { ...values, ns: namespace }),
    [namespace],
  );
