import type { Atom } from 'jotai';
import type { Marketplace } from '../../data/listings-wrapper/codes';
import type { activeBrandTabAtom } from './brandTabs';
import { BRAND_LABEL_KEY } from './constants';

type Translate = (key: string, values?: Record<string, unknown>) => string;
type BrandTabs = typeof activeBrandTabAtom extends Atom<infer Value> ? Value : never;

/** Which of a brand's texts are wrong. */
interface Errors {
  ownHeadline: boolean;
  ownDescription: boolean;
  counterpartHeadline: boolean;
  counterpartDescription: boolean;
}

/** The brands whose texts are wrong, while each has a tab. */
export const resolveDescriptionErrorBrands = (
  { isBrandTabVisible, orderedBrands: [own, counterpart] }: BrandTabs,
  errors: Errors,
): Marketplace[] => {
  if (!isBrandTabVisible) return [];
  return [
    ...(errors.ownHeadline || errors.ownDescription ? [own] : []),
    ...(errors.counterpartHeadline || errors.counterpartDescription ? [counterpart] : []),
  ];
};

/** What the agent is told when the description step is the first with an error. */
export const buildDescriptionErrorMessage = (translate: Translate, brands: Marketplace[]) =>
  brands.length === 0
    ? translate('missing_required_fields_description', { step: translate('description') })
    : translate('description_validation_error', {
        brands: brands
          .map((brand) => translate(BRAND_LABEL_KEY[brand]))
          .join(` ${translate('and')} `),
      });
