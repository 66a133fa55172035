/*
 * Carries the state of an accordion down to its parts through context. The default is undefined,
 * so `useAccordion` can tell a missing provider and throws at once.
 */
import { createContext, useContext } from 'react';

export type AccordionState = {
  expanded: boolean;
  disabled?: boolean;
  bold?: boolean;
  variant: 'accordion' | 'box-accordion';
};

const AccordionContext = createContext<AccordionState | undefined>(undefined);

export const AccordionProvider = AccordionContext.Provider;

/** What the accordion around a part is like. */
export function useAccordion() {
  const accordion = useContext(AccordionContext);
  if (!accordion) throw new Error("Component must be wrapped within Tessel's Accordion");
  return accordion;
}
