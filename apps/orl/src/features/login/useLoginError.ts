import { useState } from 'react';
import { codeOf } from './ERRORS';

/** What the box at the bottom of a form shows; its text stays while the box slides out. */
export function useLoginError() {
  const [error, setError] = useState(false);
  const [message, setMessage] = useState<string>();
  const showError = (refusal: unknown) => {
    setMessage(codeOf(refusal));
    setError(true);
  };
  return { notice: { error, setError, message }, showError };
}
