import { flowAtom } from '../base/flowAtom';
import { CurrencyTypeCode } from '../data/listings-wrapper/codes';

/** With which credits the listing is to be posted. */
export const selectedCreditTypeAtom = flowAtom<CurrencyTypeCode>(CurrencyTypeCode.AdCredit);
