import type { ReactNode } from 'react';

/** Labels come from translations and services; a stray blank would push one off its centre. */
export const formatLabel = (label: ReactNode) => (typeof label === 'string' ? label.trim() : label);
