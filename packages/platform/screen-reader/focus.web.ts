import type { FocusEvent, RefObject } from 'react';

export type Focusable = HTMLElement;

export const hidden = { 'aria-hidden': true, inert: true };

export function focusOn(element: Focusable | null) {
  // A field in it, or a window that has opened meanwhile, may have taken it already.
  const holder = document.activeElement;
  const isTaken = element?.contains(holder) || holder?.closest('[aria-modal=true]');
  if (!isTaken) element?.focus({ preventScroll: true });
}

export const remembering = (last: RefObject<Focusable | null>) => ({
  onFocus({ target }: FocusEvent<HTMLElement>) {
    last.current = target;
  },
});
