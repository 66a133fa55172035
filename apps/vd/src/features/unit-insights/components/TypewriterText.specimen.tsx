/*
 * Shows two bulleted items being typed at 10 ms a character, and one text that stands whole at
 * once.
 */
import { TypewriterText } from './TypewriterText';

const summary = ['Prices rose by 4% in a year.', 'Three flats of this size were sold in May.'];
export const Summary = () => (
  <>
    <TypewriterText text={summary} typeDelay={10} typography="body/xs" />
    <TypewriterText text={summary[0] ?? ''} startAnimation={false} typography="body/xs" />
  </>
);
