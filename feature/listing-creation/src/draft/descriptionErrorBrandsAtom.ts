import { atom } from 'jotai';
import { combineLatest, filter, map, merge, startWith, switchAll } from 'rxjs';
import { activeBrandTabAtom } from './description/brandTabs';
import { resolveDescriptionErrorBrands } from './description/descriptionErrors';
import * as fields from './description/descriptionFields';
import type { Check } from './state';
import { atomOfDraft } from './state/atomOfDraft';

/** Whether the newest run that a step or the whole listing asked for found something wrong. */
const isWrong = (check: Check) =>
  merge(check, check.quiet).pipe(
    filter((running) => running !== undefined),
    switchAll(),
    map(({ status }) => status === 'failure'),
    startWith(false),
  );

const errorsAtom = atomOfDraft(() =>
  combineLatest({
    ownHeadline: isWrong(fields.validatePrimaryHeadlineAction),
    ownDescription: isWrong(fields.validatePrimaryDescriptionAction),
    counterpartHeadline: isWrong(fields.validateSecondaryHeadlineAction),
    counterpartDescription: isWrong(fields.validateSecondaryDescriptionAction),
  }),
);

/**
 * The brands whose texts were wrong when the agent last tried to go on, for the message about it.
 * Unlike the fields' own errors it is known on other steps, where it marks no field in red.
 */
export const descriptionErrorBrandsAtom = atom((get) => {
  const errors = get(errorsAtom);
  return errors ? resolveDescriptionErrorBrands(get(activeBrandTabAtom), errors) : [];
});
