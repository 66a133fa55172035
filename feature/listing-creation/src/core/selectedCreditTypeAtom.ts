import { CurrencyTypeCode } from '../data/listings-wrapper/codes';
import { flowAtom } from './flowAtom';

/** With which credits the listing is to be posted. */
export const selectedCreditTypeAtom = flowAtom<CurrencyTypeCode>(CurrencyTypeCode.AdCredit);
