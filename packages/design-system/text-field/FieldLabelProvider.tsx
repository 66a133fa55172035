import { createContext, type ReactNode, useContext, useState } from 'react';

type FieldLabel = [label: string | undefined, setLabel: (label?: string) => void];

const FieldLabelContext = createContext<FieldLabel>([undefined, () => undefined]);

/** Lets the title of a field name its input for screen readers. */
export const FieldLabelProvider = ({ children }: { children: ReactNode }) => (
  <FieldLabelContext value={useState<string>()}>{children}</FieldLabelContext>
);

export const useFieldLabel = () => useContext(FieldLabelContext);
