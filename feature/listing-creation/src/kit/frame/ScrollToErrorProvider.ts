import { createContext, type RefObject, useContext } from 'react';
import type { View } from 'react-native';

/** Something that can take the focus, such as a text input. */
export interface Focusable {
  /** Browsers scroll by themselves, unless they are told not to. */
  focus(options?: { preventScroll: boolean }): void;
}

/** The fields that a step shows now, by name. */
export interface FieldRegistry {
  registerField(
    name: string,
    view: RefObject<View | null>,
    hasError: boolean,
    input?: RefObject<Focusable | null>,
  ): void;
  unregisterField(name: string): void;
  scrollToFirstError(): void;
}

/** The name of the uppermost field that is wrong, once the agent has been led to it. */
export const firstErrorContext = createContext<string | undefined>(undefined);

const FieldRegistryContext = createContext<FieldRegistry | null>(null);

export const ScrollToErrorProvider = FieldRegistryContext.Provider;

export const useScrollToErrorContext = () => useContext(FieldRegistryContext);
