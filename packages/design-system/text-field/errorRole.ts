import { createContext } from 'react';

/**
 * What a screen reader makes of the line that says what is wrong with a field: it is said as soon as it
 * appears. A form that finds many things wrong at once says only the first.
 */
export const errorRole = createContext<'alert' | undefined>('alert');
