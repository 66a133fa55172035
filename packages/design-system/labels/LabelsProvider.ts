import { createContext, useContext } from 'react';

const english = {
  back: 'Back',
  cancel: 'Cancel',
  changesLost: 'Your changes will be lost.',
  clear: 'Clear',
  close: 'Close',
  details: 'Details',
  dismiss: 'Dismiss',
  leave: 'Leave',
  leaveQuestion: 'Leave without saving?',
  loading: 'Loading',
  nextMonth: 'Next month',
  nextPage: 'Next page',
  /** Before its number. */
  page: 'Page',
  previousMonth: 'Previous month',
  previousPage: 'Previous page',
  remove: 'Remove',
  tryAgain: 'Try again',
  /** Before its number. */
  year: 'Year',
};

export type Labels = typeof english;

const LabelsContext = createContext(english);

/** Through it an app gives the controls their labels in its own language. */
export const LabelsProvider = LabelsContext.Provider;

/** What the controls say, and what a screen reader says of those that show no text. */
export const useLabels = () => useContext(LabelsContext);
