import type { KeyboardEvent } from 'react';

/** In the browser the space bar presses buttons alone, and scrolls the page on any other control. */
export const pressBySpace = (press: () => void, isDisabled?: boolean | null) =>
  !isDisabled && {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== ' ' || event.target !== event.currentTarget) return;
      event.preventDefault();
      press();
    },
  };
