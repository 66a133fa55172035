import type { KeyboardEvent } from 'react';

/** Lets the arrow keys go from cell to cell of a grid, past those that cannot be picked. */
export const moveByArrows = (columns: number) => ({
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const steps = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -columns, ArrowDown: columns };
    const step = steps[event.key as keyof typeof steps];
    if (!step) return;

    const cells = [...event.currentTarget.querySelectorAll('button')];
    let next = cells.findIndex((cell) => cell.matches(':focus')) + step;
    while (cells[next]?.disabled) next += step;
    cells[next]?.focus();
    event.preventDefault(); // or the page scrolls
  },
});
