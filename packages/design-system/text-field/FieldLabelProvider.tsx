import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';

type FieldLabel = [label: string | undefined, setLabel: (label?: string) => void];

const FieldLabelContext = createContext<FieldLabel>([undefined, () => undefined]);

/** Lets the title of a field name its input for screen readers. */
export function FieldLabelProvider({ children }: { children: ReactNode }) {
  const [label, setLabel] = useState<string>();
  const value = useMemo((): FieldLabel => [label, setLabel], [label]);
  return <FieldLabelContext value={value}>{children}</FieldLabelContext>;
}

export const useFieldLabel = () => useContext(FieldLabelContext);
