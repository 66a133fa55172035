import { network } from '@platform/network';
import { useState } from 'react';
import { codeOf, ERRORS } from './ERRORS';

async function reasonOf(refusal: unknown) {
  const code = codeOf(refusal);
  if (code) return code;
  const state = await network.state().catch(() => undefined);
  return state?.isConnected === false ? ERRORS.OFFLINE : undefined;
}

/** What the box at the bottom of a form shows; its text stays while the box slides out. */
export function useLoginError() {
  const [error, setError] = useState(false);
  const [message, setMessage] = useState<string>();
  const showError = async (refusal: unknown) => {
    setMessage(await reasonOf(refusal));
    setError(true);
  };
  return { notice: { error, setError, message }, showError };
}
