import { animateDiscs } from './animateDiscs';

const colors = [
  [0.88, 0.24, 0.19],
  [0.99, 0.71, 0.04],
  [0, 0.57, 0.58],
] as const;

const count = 12;

/** A burst of confetti, for an agent who said what they think. */
export const Feedback = animateDiscs(
  Array.from({ length: count }, (_, index) => {
    const angle = (2 * Math.PI * index) / count;
    const distance = index % 2 ? 60 : 90;
    return {
      color: colors[index % colors.length] ?? colors[0],
      diameter: 14,
      // Nothing shows at rest, neither before the first frame nor behind the last.
      first: 1,
      last: index % 2 ? 38 : 45,
      growth: [40, 100],
      target: [100 + distance * Math.cos(angle), 100 + distance * Math.sin(angle)],
    };
  }),
);
