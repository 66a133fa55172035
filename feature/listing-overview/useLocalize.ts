/*
 * Binds the translation function to the texts of the report and hands it out together with the
 * current locale, in the shape { locale, formatMessage }. Where the locale result has no success
 * to give, 'en' takes its place.
 */
import { useTranslate } from '@core/i18n';
import { currentLocaleResultAtom } from '@core/locale';
import { succeededOr } from '@core/result';
import { useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { ListingOverviewTranslation } from './ListingOverviewTranslation';

export const useListingOverviewLocale = () =>
  succeededOr(useAtomValue(currentLocaleResultAtom), 'en');

/** The texts of the report, and the language that they are in. */
export function useLocalize() {
  const locale = useListingOverviewLocale();
  const translate = useTranslate(ListingOverviewTranslation.namespace);
  // Memoised so that the object changes with the locale or translate, not with each render.
  return useMemo(
    () => ({
      locale,
      formatMessage: ({ id }: { id: string }, values?: Record<string, unknown>) =>
        translate(id, values),
    }),
    [locale, translate],
  );
}
