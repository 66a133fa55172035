import type { ReactNode } from 'react';

export interface ControlProps<Filters> {
  filters: Filters;
  onChange: (change: Partial<Filters>) => void;
}

/** One group of fields that a screen can be narrowed by. */
export interface FilterField<Filters> {
  /** Names its text as well. */
  id: string;
  fields: (keyof Filters)[];
  Control: (props: ControlProps<Filters>) => ReactNode;
  hasError?: (filters: Filters) => boolean;
}

/** The same, as the open filters show it. */
export interface FilterSection {
  id: string;
  label: string;
  /** What is chosen, or the name of the section. */
  summary: string;
  /** Whether it narrows the results. */
  applied: boolean;
  hasError: boolean;
  renderContent?: () => ReactNode;
}
