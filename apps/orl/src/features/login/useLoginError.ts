import { network } from '@platform/network';
import { useEffect, useState } from 'react';
import { codeOf, ERRORS } from './ERRORS';

async function reasonOf(refusal: unknown) {
  const state = await network.state().catch(() => undefined);
  return state?.isConnected === false ? ERRORS.OFFLINE : codeOf(refusal);
}

/** What the box at the bottom of a form shows; its text stays while the box slides out. */
export function useLoginError() {
  const [error, setError] = useState(false);
  const [message, setMessage] = useState<string>();
  useEffect(() => {
    if (!error || message !== ERRORS.OFFLINE) return;
    return network.subscribe(({ isConnected }) => isConnected && setError(false));
  }, [error, message]);
  const showError = async (refusal: unknown) => {
    setMessage(await reasonOf(refusal));
    setError(true);
  };
  return { notice: { error, setError, message }, showError };
}
