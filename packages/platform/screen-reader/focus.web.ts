import type { FocusEvent, RefObject } from 'react';

export type Focusable = HTMLElement;

export const hidden = { 'aria-hidden': true, inert: true };

export function focusOn(element: Focusable | null) {
  // A field may have taken it already.
  if (!element?.contains(document.activeElement)) element?.focus({ preventScroll: true });
}

export const remembering = (last: RefObject<Focusable | null>) => ({
  onFocus({ target }: FocusEvent<HTMLElement>) {
    last.current = target;
  },
});
