export type StarKind = 'filled' | 'partial' | 'empty';

/** What five stars look like for a rating. */
export function getStars(rating = 0): StarKind[] {
  const whole = Math.floor(rating);
  const rest = Number((rating - whole).toFixed(2));
  const atWhole = rest >= 0.8 ? 'filled' : rest >= 0.3 ? 'partial' : 'empty';

  return Array.from({ length: 5 }, (_, star) => {
    if (star < whole) return 'filled';
    return star === whole ? atWhole : 'empty';
  });
}
