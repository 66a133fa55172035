import { scene } from './scene';
import { badge, INK, sheet } from './scenery';

/** Nothing to read here. */
export const GenericError = scene(
  <>
    {sheet(122, 40)}
    {badge(204, 134, '?', INK)}
  </>,
);
