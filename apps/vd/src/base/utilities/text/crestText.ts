import { numberWithCommas } from '../numbers';
import type { FormatMessage } from './FormatMessage';
import { localeSingularOrMultiple } from './localeSingularOrMultiple';

/** An amount of Crest credits in words. */
export const crestText = (amount: number, formatMessage: FormatMessage) =>
  formatMessage(
    { id: localeSingularOrMultiple('apexa_agent.crest_credits', amount) },
    { amount: numberWithCommas(amount) },
  );
