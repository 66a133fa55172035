import type { BuildProfileId } from '@core/env';
import { firstValueFrom } from 'rxjs';
import type { validatorOf } from '../validatorOf';
import { type Draft, listingsWith } from './listingsWith';

type Case = [
  Draft,
  /** The class of the error, with its message; "success" where all is in order. */
  finding: string,
  profile?: BuildProfileId,
  isCorporate?: boolean,
  isDeveloper?: boolean,
];

/** Tests what a validator finds in drafts, in a market that shows every field. */
export const testValidator = (
  name: string,
  Validator: ReturnType<typeof validatorOf>,
  cases: Case[],
) =>
  test.each(cases)(`${name} of %j: %s`, async (draft, finding, profile = 'sg', ...lister) => {
    const validator = new Validator(await listingsWith(draft), profile);
    const result = await firstValueFrom(validator.invoke('1', ...lister));

    const found =
      result.status === 'failure' && result.exception instanceof Error
        ? [result.exception.constructor.name, result.exception.message].filter(Boolean).join(': ')
        : result.status;
    expect(found).toBe(finding);
  });
