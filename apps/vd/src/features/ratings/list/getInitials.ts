/** Of the first two words of a name; "R", for a reviewer, when there is none. */
export const getInitials = (name?: string) =>
  name
    ? name
        .trim()
        .split(/\s/)
        .slice(0, 2)
        .map(([letter = '']) => letter.toUpperCase())
        .join('')
    : 'R';
