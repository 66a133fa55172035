import { requestAtoms } from '@core/usecase';
import { profileUseCase } from '../data/profileUseCase';

export const GetUserDataUseCase = profileUseCase((repository) => repository.fetchUserData());

export const [getUserDataActionAtom, getUserDataResultAtom] = requestAtoms((invoke, _: unknown) =>
  invoke(GetUserDataUseCase),
);

interface AccountManagerRequest {
  /** The user's id at the billing service. */
  umstId: string;
}

export const GetAccountManagerUseCase = profileUseCase(
  (repository, request: AccountManagerRequest) => repository.fetchAccountManager(request),
);

/** Who looks after a user at the operator. */
export const [getAccountManagerActionAtom, getAccountManagerResultAtom] = requestAtoms(
  (invoke, request: AccountManagerRequest) => invoke(GetAccountManagerUseCase, request),
);
