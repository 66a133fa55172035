import type { ReactNode } from 'react';

/** Keeps the place of a section that is still to come; it shows only what is given to it. */
export const ComingSection = ({ children }: { children?: ReactNode; [prop: string]: unknown }) =>
  children;
