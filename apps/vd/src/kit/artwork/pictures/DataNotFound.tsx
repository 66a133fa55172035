import { scene } from './scene';
import { badge, chart, TEAL } from './scenery';

/** Figures that are not there. */
export const DataNotFound = scene(
  <>
    {chart(102, 46)}
    {badge(222, 130, '?', TEAL)}
  </>,
);
