import { useState } from 'react';

/** The value of the first render, at every render. */
export const useValue = <Value>(initial: Value) => useState(() => initial)[0];
