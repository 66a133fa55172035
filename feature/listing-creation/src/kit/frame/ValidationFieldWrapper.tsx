import { errorRole } from '@tessel/text-field/errorRole';
import { type RefObject, useContext, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import {
  type Focusable,
  firstErrorContext,
  useScrollToErrorContext,
} from './ScrollToErrorProvider';

export interface ValidationFieldWrapperProps extends ViewProps {
  /** Unique within the step. */
  fieldName: string;
  hasError: boolean;
  inputRef?: RefObject<Focusable | null>;
}

/** Wraps a field that can be wrong, so that its step can scroll to it. */
export function ValidationFieldWrapper({
  fieldName,
  hasError,
  inputRef,
  ...view
}: ValidationFieldWrapperProps) {
  const registry = useScrollToErrorContext();
  const viewRef = useRef<View>(null);

  useEffect(() => {
    registry?.registerField(fieldName, viewRef, hasError, inputRef);
    return () => registry?.unregisterField(fieldName);
  }, [registry, fieldName, hasError, inputRef]);

  const isFirst = useContext(firstErrorContext) === fieldName;
  return (
    <errorRole.Provider value={isFirst ? 'alert' : undefined}>
      <View {...view} ref={viewRef} collapsable={false} tabIndex={-1} />
    </errorRole.Provider>
  );
}
