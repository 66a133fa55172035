import { animateDiscs } from './animateDiscs';

/** Two waves that spread from what deserves a look. */
export const PulseAnimation = animateDiscs(
  [0, 45].map((first) => ({
    color: [0, 0.57, 0.58],
    diameter: 180,
    first,
    last: first + 90,
    growth: [20, 100],
  })),
);
