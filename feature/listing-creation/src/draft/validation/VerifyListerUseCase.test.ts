import type { BuildProfileId } from '@core/env';
import { failure, Loading, type Result, success } from '@core/result';
import { lastValueFrom, toArray } from 'rxjs';
import type { ListingRepository } from '../../data/listing/ListingRepository';
import { VerifyListerUseCase } from './VerifyListerUseCase';

const noAnswer = new Error('no answer');
const verifyLister = jest.fn();

test.each<[BuildProfileId, isCorporate: boolean, results: Result[]]>([
  ['sg', true, [Loading, success()]],
  ['sg', true, [Loading, failure(noAnswer)]],
  ['sg', false, [success()]],
  ['th', true, [success()]],
])('in %s, of a company %s: %j', async (profile, isCorporate, results) => {
  const isRefused = results.at(-1)?.status === 'failure';
  verifyLister.mockReset().mockImplementation(async () => {
    if (isRefused) throw noAnswer;
  });
  const listings = { verifyLister } as unknown as ListingRepository;
  const verification = new VerifyListerUseCase(listings, profile).invoke('1', '7', isCorporate);

  expect(await lastValueFrom(verification.pipe(toArray()))).toEqual(results);
  expect(verifyLister.mock.calls).toEqual(results.includes(Loading) ? [['1', '7']] : []);
});
