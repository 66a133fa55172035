import { UnauthorizedFailure } from '@core/http';
import { Loading, succeededOr } from '@core/result';
import { ResultLoader } from '@core/result-ui';
import { atomWithResult } from '@core/usecase';
import { LoadCurrentUserUseCase } from '@feature/listing-creation/src/data/account/LoadCurrentUserUseCase';
import { Text } from '@tessel/text';
import { atom, useAtomValue, useSetAtom } from 'jotai';

const attemptAtom = atom(0);
const currentUserAtom = atomWithResult(
  (invoke, get) => {
    get(attemptAtom);
    return invoke(LoadCurrentUserUseCase);
  },
  { initialValue: Loading },
);

const nobody = 'Nobody is signed in';

/** Says who is signed in. */
export function CurrentUser() {
  const user = succeededOr(useAtomValue(currentUserAtom), undefined);
  const tryAgain = useSetAtom(attemptAtom);
  return (
    <ResultLoader
      atom={currentUserAtom}
      onRetry={() => tryAgain((attempt) => attempt + 1)}
      extraErrorReason={(failure) => (failure instanceof UnauthorizedFailure ? nobody : undefined)}
    >
      <Text typography="body/m">{user ? `Agent ${user.id}` : nobody}</Text>
    </ResultLoader>
  );
}
