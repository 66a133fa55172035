import { scene } from './scene';
import { bubble, house } from './scenery';

/** Nobody has written yet. */
export const NoLeads = scene(
  <>
    {house(104, 150)}
    {bubble(162, 42)}
  </>,
);
