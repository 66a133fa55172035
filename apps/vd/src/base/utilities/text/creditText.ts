import { numberWithCommas } from '../numbers';
import type { FormatMessage } from './FormatMessage';
import { localeSingularOrMultiple } from './localeSingularOrMultiple';

/** An amount of ad credits in words: "1 ad credit", "1,200 ad credits". */
export const creditText = (amount: number, formatMessage: FormatMessage) =>
  `${numberWithCommas(amount)} ${formatMessage({ id: localeSingularOrMultiple('listings.credits', amount) })}`;
