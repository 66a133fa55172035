import { tell } from '@core/notices';
import { NOOP } from '@vd/base/constants/defaults';

let putAway: () => void = NOOP;

/** Says why the agent cannot go on, or why nothing was saved. */
export function tellRefusal(text: string) {
  putAway = tell({ text, isFailure: true });
}

/** Takes back what was said of the last try, whichever button it was. */
export const putAwayRefusal = () => putAway();
