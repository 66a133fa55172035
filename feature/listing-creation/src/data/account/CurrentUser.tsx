import { Loading, succeededOr } from '@core/result';
import { ResultLoader } from '@core/result-ui';
import { atomWithResult } from '@core/usecase';
import { Text } from '@tessel/text';
import { atom, useAtomValue, useSetAtom } from 'jotai';
import { LoadCurrentUserUseCase } from './LoadCurrentUserUseCase';

const attemptAtom = atom(0);
const currentUserAtom = atomWithResult(
  (invoke, get) => {
    get(attemptAtom);
    return invoke(LoadCurrentUserUseCase);
  },
  { initialValue: Loading },
);

/** Says who is signed in. */
export function CurrentUser() {
  const user = succeededOr(useAtomValue(currentUserAtom), undefined);
  const tryAgain = useSetAtom(attemptAtom);
  return (
    <ResultLoader atom={currentUserAtom} onRetry={() => tryAgain((attempt) => attempt + 1)}>
      <Text typography="body/m">{user ? `Agent ${user.id}` : 'Nobody is signed in'}</Text>
    </ResultLoader>
  );
}
