import { createContext, useContext } from 'react';

const english = {
  back: 'Back',
  clear: 'Clear',
  close: 'Close',
  details: 'Details',
  dismiss: 'Dismiss',
  nextMonth: 'Next month',
  nextPage: 'Next page',
  /** Before its number. */
  page: 'Page',
  previousMonth: 'Previous month',
  previousPage: 'Previous page',
  remove: 'Remove',
  /** Before its number. */
  year: 'Year',
};

export type Labels = typeof english;

const LabelsContext = createContext(english);

/** Through it an app gives the controls their labels in its own language. */
export const LabelsProvider = LabelsContext.Provider;

/** What a screen reader says of controls that show no text. */
export const useLabels = () => useContext(LabelsContext);
