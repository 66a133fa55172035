import { encodeText } from '@platform/links';
import { creditConversion, reportsAdCreditsV2 } from '@vd/base/endpoints/urls';
import type { WebScreenParams } from '../WebScreenParams';

const creditPage = {
  headerTitle: '',
  useSafe: true,
  useToolbar: false,
  safeAreaBackgroundColor: 'white',
  statusBarColor: 'dark-content',
  isRemoveHeader: true,
} as const;

export const creditConversionPage = (locale: string): WebScreenParams => ({
  ...creditPage,
  uri: creditConversion(locale) ?? '',
});

/** How credits of a type were used. The older page has no header of its own. */
export function creditReportPage(
  locale: string,
  isUnified: boolean,
  creditType = 'ad-credit',
): WebScreenParams {
  const address = reportsAdCreditsV2(locale) ?? '';
  const uri = address.replace('ad-credits', () => encodeText(`${creditType}s`));
  if (isUnified) return { ...creditPage, uri };
  return {
    ...creditPage,
    uri: uri.replace('/v2', ''),
    headerTitle: '  Credit Reports',
    useToolbar: true,
  };
}
