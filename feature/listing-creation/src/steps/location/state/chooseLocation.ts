import type { BuildProfileId } from '@core/env';
import { type Result, succeededOr } from '@core/result';
import type { Invoke } from '@core/usecase';
import { atom } from 'jotai';
import { concat, defer, lastValueFrom, type Observable, of, switchMap, takeWhile } from 'rxjs';
import { flowRequestAtoms } from '../../../base/flowAtom';
import { ProjectType } from '../../../base/ProjectType';
import { listingCreationIdAtom } from '../../../base/parameterAtoms';
import { LoadProjectDetailsUseCase } from '../../../data/project/LoadProjectDetailsUseCase';
import type { ProjectDetails } from '../../../data/project/ProjectDetails';
import { postalCodeOf } from '../../../data/project/postalCodeOf';
import type { FoundPlace } from '../../../data/search/ProjectRepository';
import { nextActionAtom, nextActionResultAtom } from '../../../draft/checks/locationChecks';
import { listingAtom } from '../../../draft/listingAtoms';
import { currentLocaleResultAtom } from '../../../draft/resultAtoms';
import { buildProfileAtom } from '../../../draft/state';
import { validateAllResultAtom } from '../../../draft/validateAllAtoms';
import * as setters from './locationSetters';
import { takeKindActionAtom } from './propertyKind';

type Choice = (invoke: Invoke) => Observable<Result>;

/** Of two choices the newer one counts. */
const [runChoiceAtom] = flowRequestAtoms((invoke, choice: Choice) => choice(invoke));

/** Ends a choice that the agent no longer waits for. What has not loaded yet changes nothing. */
export const cancelChoiceActionAtom = atom(null, (_get, set) => set(runChoiceAtom, null));

/** Errors that the agent has seen before are those of the place before. */
const chooseAtom = atom(null, async (get, set, choice: Choice) => {
  const outcome = await set(runChoiceAtom, choice);
  const hasSeenErrors = get(nextActionResultAtom) || get(validateAllResultAtom).hasError;
  if (outcome && hasSeenErrors) set(nextActionAtom);
  return outcome;
});

/**
 * Writes one answer after the other, until one fails. Who no longer waits for it does not end it: half
 * a project would stay in the draft.
 */
const inOrder = (...writes: Observable<Result>[]) =>
  defer(() =>
    lastValueFrom(concat(...writes).pipe(takeWhile(({ status }) => status === 'success', true))),
  );

/** Writes all that is known of a project, and drops what was said of the place before. */
function storeProject(
  invoke: Invoke,
  id: string,
  project: FoundPlace,
  data: ProjectDetails,
  profile: BuildProfileId,
) {
  const [primaryAddress] = data.addresses ?? [];
  const name = data.name || project.displayText.en;
  return inOrder(
    invoke(setters.SetProjectDataUseCase, { id, data: { ...data, name }, primaryAddress }),
    invoke(setters.SetPostalCodeUseCase, {
      listingId: id,
      postalCode: postalCodeOf(primaryAddress, profile) || undefined,
    }),
    invoke(setters.SetProjectLocationIdUseCase, { id, locationId: primaryAddress?.id }),
    invoke(setters.SetLocationTextUseCase, { id, locationText: name }),
    invoke(setters.SetGoogleMapsPlusCodeUseCase, { id, googleMapsPlusCode: null }),
    invoke(setters.SetLeaseYearRemainingUseCase, { id, leaseYearRemaining: null }),
    invoke(setters.SetPropertyFacilitiesUseCase, { id, propertyFacilities: null }),
    invoke(setters.SetProjectIdUseCase, { id, projectId: project.id }),
    invoke(setters.SetProjectTypeUseCase, { id, projectType: ProjectType.Verified }),
    invoke(setters.SetProjectIsVerifiedUseCase, { id, isVerified: true }),
  );
}

/** Takes over a project that the search has found. Nothing changes when it cannot be loaded. */
export const chooseProjectActionAtom = atom(null, async (get, set, project: FoundPlace) => {
  const id = get(listingCreationIdAtom);
  if (!id) return undefined;
  const locale = succeededOr(get(currentLocaleResultAtom), 'en');
  const profile = get(buildProfileAtom);
  // What the agent has said of the property stays, unless it was another project.
  const { projectId, propertySubType } = get(listingAtom) ?? {};
  const isOther = Boolean(projectId) && String(projectId) !== String(project.id);
  const outcome = await set(chooseAtom, (invoke) =>
    invoke(LoadProjectDetailsUseCase, { projectId: project.id, locale }).pipe(
      switchMap((details) =>
        details.status === 'success'
          ? storeProject(invoke, id, project, details.data, profile)
          : of(details),
      ),
    ),
  );
  if (outcome?.status === 'success' && (isOther || !propertySubType)) {
    set(takeKindActionAtom, project.displayType);
  }
  return outcome;
});

const leaveProject = (invoke: Invoke, id: string) => [
  invoke(setters.SetProjectIsVerifiedUseCase, { id, isVerified: false }),
  invoke(setters.SetProjectTypeUseCase, { id, projectType: ProjectType.Unverified }),
];

/** Lets the agent begin the location again. */
export const clearLocationActionAtom = atom(null, (get, set) => {
  const id = get(listingCreationIdAtom);
  if (!id) return undefined;
  return set(chooseAtom, (invoke) =>
    inOrder(
      invoke(setters.ClearLocationFieldsUseCase, { listingId: id }),
      ...leaveProject(invoke, id),
    ),
  );
});

/** Names the property itself. What the draft took over from a project goes with the project. */
export const enterManuallyActionAtom = atom(null, (get, set, name: string) => {
  const id = get(listingCreationIdAtom);
  if (!id) return undefined;
  const hasProject = Boolean(get(listingAtom)?.projectId);
  return set(chooseAtom, (invoke) =>
    inOrder(
      ...(hasProject ? [invoke(setters.ClearLocationFieldsUseCase, { listingId: id })] : []),
      ...leaveProject(invoke, id),
      invoke(setters.SetProjectNameUseCase, { id, name }),
      invoke(setters.SetPropertyNameUseCase, { id, propertyName: name }),
      invoke(setters.SetLocationTextUseCase, { id, locationText: name }),
    ),
  );
});
