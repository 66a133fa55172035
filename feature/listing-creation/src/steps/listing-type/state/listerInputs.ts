import { type Result, succeededOr } from '@core/result';
import { atom, type Getter } from 'jotai';
import { of, Subject, switchMap, tap } from 'rxjs';
import { currentUserResultAtom } from '../../../core/resultAtoms';
import * as setters from '../../../fields/lister/listerSetters';
import { inputOf } from '../../../fields/state';
import { atomOfDraft } from '../../../fields/state/atomOfDraft';
import { VerifyListerUseCase } from '../../../fields/validation/VerifyListerUseCase';
import { accountAtom } from '../../frame/checks/accountAtom';
import * as checks from '../../frame/checks/listingTypeChecks';

/** What is typed is checked again, but not before the agent has tried to go on. */
const onceChecked =
  (resultAtom: typeof checks.validateListerNameResultAtom) => (_text: unknown, get: Getter) =>
    get(resultAtom) !== undefined;

export const [setListerNameActionAtom, setListerNameResultAtom] = inputOf(
  setters.SetListerNameUseCase,
  checks.validateListerNameAction,
  { isChecked: onceChecked(checks.validateListerNameResultAtom) },
);
export const [setListerMobileActionAtom, setListerMobileResultAtom] = inputOf(
  setters.SetListerMobileUseCase,
  checks.validateListerMobileAction,
  { isChecked: onceChecked(checks.validateListerMobileResultAtom) },
);
export const [setListerPhoneActionAtom, setListerPhoneResultAtom] = inputOf(
  setters.SetListerPhoneUseCase,
  checks.validateListerPhoneAction,
  { isChecked: onceChecked(checks.validateListerPhoneResultAtom) },
);
export const [setListerEmailActionAtom, setListerEmailResultAtom] = inputOf(
  setters.SetListerEmailUseCase,
  checks.validateListerEmailAction,
  { isChecked: onceChecked(checks.validateListerEmailResultAtom) },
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
export const [, setListerLicenseResultAtom] = inputOf(
  setters.SetListerLicenseUseCase,
  checks.validateListerLicenseAction,
  { input: licenses, isChecked: onceChecked(checks.validateListerLicenseResultAtom) },
);
