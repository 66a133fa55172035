import { useStore, type WritableAtom } from 'jotai';
import { type ReactNode, useState } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each pair has a type of its own
type AtomValue = readonly [WritableAtom<any, [any], unknown>, unknown];

interface Props {
  atomValues: readonly AtomValue[];
  children?: ReactNode;
}

/** Fills atoms before its children first render. A function is given the value before. */
export function HydrateAtoms({ atomValues, children }: Props) {
  const store = useStore();
  useState(() => {
    for (const [target, value] of atomValues) store.set(target, value);
  });
  return children;
}
