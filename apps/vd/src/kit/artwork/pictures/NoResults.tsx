import { scene } from './scene';
import { badge, magnifier, sheet } from './scenery';

/** A search that found nothing. */
export const NoResults = scene(
  <>
    {sheet(108, 40)}
    {magnifier(192, 104)}
    {badge(192, 104, 'x')}
  </>,
);
