import { scene } from './scene';
import { badge, sheet } from './scenery';

/** Something has failed. */
export const SomethingWrong = scene(
  <>
    {sheet(122, 40)}
    {badge(204, 134, '!')}
  </>,
);
