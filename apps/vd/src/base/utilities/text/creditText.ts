import { numberWithCommas } from '../numbers';
import type { FormatMessage } from './FormatMessage';
import { localeSingularOrMultiple } from './localeSingularOrMultiple';

/** An amount of credits in words: "1 credit", "1,200 credits". */
export const creditText = (amount: number, formatMessage: FormatMessage) =>
  `${numberWithCommas(amount)} ${formatMessage({ id: localeSingularOrMultiple('listings.credits', amount) })}`;
