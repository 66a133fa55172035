import { numberWithCommas } from '@vd/base/utilities/numbers';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';

/** An amount of Crest credits in words. */
export const crestText = (amount: number, formatMessage: FormatMessage) =>
  formatMessage(
    { id: localeSingularOrMultiple('apexa_agent.crest_credits', amount) },
    { amount: numberWithCommas(amount) },
  );
