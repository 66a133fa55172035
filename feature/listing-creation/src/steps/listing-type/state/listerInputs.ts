import { type Result, succeededOr } from '@core/result';
import { atom } from 'jotai';
import { of, Subject, switchMap, tap } from 'rxjs';
import { accountAtom } from '../../../draft/checks/accountAtom';
import * as checks from '../../../draft/checks/listingTypeChecks';
import * as setters from '../../../draft/listerSetters';
import { currentUserResultAtom } from '../../../draft/resultAtoms';
import { inputOf, recheck } from '../../../draft/state';
import { atomOfDraft } from '../../../draft/state/atomOfDraft';
import { VerifyListerUseCase } from '../../../draft/validation/VerifyListerUseCase';

export const [setListerNameActionAtom, setListerNameResultAtom] = inputOf(
  setters.SetListerNameUseCase,
  undefined,
  { onWritten: recheck([checks.validateListerNameAction, checks.validateListerNameResultAtom]) },
);
export const [setListerMobileActionAtom, setListerMobileResultAtom] = inputOf(
  setters.SetListerMobileUseCase,
  undefined,
  {
    onWritten: recheck([checks.validateListerMobileAction, checks.validateListerMobileResultAtom]),
  },
);
export const [setListerPhoneActionAtom, setListerPhoneResultAtom] = inputOf(
  setters.SetListerPhoneUseCase,
  undefined,
  { onWritten: recheck([checks.validateListerPhoneAction, checks.validateListerPhoneResultAtom]) },
);
export const [setListerEmailActionAtom, setListerEmailResultAtom] = inputOf(
  setters.SetListerEmailUseCase,
  undefined,
  { onWritten: recheck([checks.validateListerEmailAction, checks.validateListerEmailResultAtom]) },
);
export const [setListerLineIdActionAtom, setListerLineIdResultAtom] = inputOf(
  setters.SetListerLineIdUseCase,
);

export const VerifyListerAction = { Verify: 1 } as const;
type VerifyListerAction = (typeof VerifyListerAction)[keyof typeof VerifyListerAction];

const verifications = new Subject<VerifyListerAction | undefined>();
/** Has the licence looked up in the agent registry. Without an action it only forgets the outcome. */
export const verifyListerActionAtom = atom(null, (_get, _set, action?: VerifyListerAction) =>
  verifications.next(action),
);
export const verifyListerResultAtom = atomOfDraft<Result | undefined>((draftId, invoke, get) =>
  verifications.pipe(
    switchMap((action) => {
      const user = succeededOr(get(currentUserResultAtom), undefined);
      if (!action || !user) return of(undefined);
      return invoke(VerifyListerUseCase, draftId, user.id, get(accountAtom).isCorporate);
    }),
    tap((result) => {
      if (!result || result.status === 'loading') return;
      checks.validateListerLicenseAction.next();
      checks.validateListerNameAction.next();
    }),
  ),
);

const licenses = new Subject<string | null | undefined>();
/** Another licence has not been verified yet. */
export const setListerLicenseActionAtom = atom(null, (_get, _set, license: string) => {
  verifications.next(undefined);
  licenses.next(license);
});
export const [, setListerLicenseResultAtom] = inputOf(setters.SetListerLicenseUseCase, undefined, {
  input: licenses,
  onWritten: recheck([checks.validateListerLicenseAction, checks.validateListerLicenseResultAtom]),
});
