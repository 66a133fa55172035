import type { BuildProfileId } from '@core/env';
import { ConnectionFailure } from '@core/http';
import type { ListingCreationEntity } from '@core/local-database';
import { failure, Loading, success } from '@core/result';
import { crashReports } from '@platform/crash-reports';
import { lastValueFrom, toArray } from 'rxjs';
import type { ListingRepository } from '../../data/listing/ListingRepository';
import { SaveListingUseCase } from './SaveListingUseCase';

const visibility = { isStreetVisible: true };

/** Saves a draft, and tells what was asked of the repository. */
async function save(
  profile: BuildProfileId,
  answers: Partial<ListingCreationEntity>,
  hasOverlappedUser: boolean,
  lost?: Error,
) {
  const draft = { id: '1', listingId: null, ...answers };
  const asked: unknown[][] = [];
  const operation =
    (name: string) =>
    async (subject: unknown, ...rest: unknown[]) => {
      asked.push([name, ...(typeof subject === 'string' ? rest : [])]);
      if (lost) throw lost;
      return draft;
    };
  const listings = {
    get: async () => draft,
    generateAlternateDescription: operation('rewrite'),
    updateSecondaryHeadlineText: operation('shorten'),
    createListing: operation('create'),
    updateListing: operation('update'),
  } as unknown as ListingRepository;
  const useCase = new SaveListingUseCase(listings, profile);
  const results = useCase.invoke('1', '7', hasOverlappedUser, visibility);
  return { asked, results: await lastValueFrom(results.pipe(toArray())) };
}

const texts = { secondaryHeadlineText: 'Home', secondaryDescriptionText: 'A home' };
const corrected = {
  ...{ ...texts, primaryHeadlineText: 'Leasehold home', primaryDescriptionText: 'Quiet' },
  rewrittenTexts: JSON.stringify({
    texts: { headline: 'Freehold home', description: 'Quiet' },
    rewritten: { headline: 'Home', description: 'A home' },
  }),
};
const long = 'Bright corner flat with a view of the park and the river - Move in Soon';

test.each<[string, BuildProfileId, Partial<ListingCreationEntity>, boolean, unknown[][]]>([
  ['has texts for the other portal', 'my', {}, true, [['rewrite', 7, 'orl'], ['create']]],
  ['has texts for the main portal', 'orl', {}, true, [['rewrite', 7, 'vd'], ['create']]],
  ['keeps the texts that the agent has seen', 'my', texts, true, [['create']]],
  [
    'was corrected after AI had written of it',
    'my',
    corrected,
    true,
    [['rewrite', 7, 'orl'], ['create']],
  ],
  [
    'was corrected on both portals',
    'my',
    { ...corrected, ...{ secondaryDescriptionText: 'Mine' } },
    true,
    [['create']],
  ],
  [
    'gets a headline that is too long',
    ...(['my', { secondaryHeadlineText: long }, true] as const),
    [['rewrite', 7, 'orl'], ['shorten', long.replace(' Soon', ''), 'en', 'orl'], ['create']],
  ],
  ['has one portal', 'sg', {}, true, [['create']]],
  ['is for an agent of one portal', 'my', {}, false, [['create']]],
  ['stands on the service', 'my', { listingId: 9 }, true, [['update']]],
])('a listing that %s', async (_, profile, answers, hasOverlappedUser, wanted) => {
  const { asked, results } = await save(profile, answers, hasOverlappedUser);
  expect(asked).toEqual(wanted);
  expect(results).toEqual([
    Loading,
    success({ draft: { id: '1', listingId: null, ...answers }, visibility }),
  ]);
});

test('without its texts the listing is not created, and a lost connection is no crash', async () => {
  const capture = jest.spyOn(crashReports, 'capture').mockImplementation();
  const lost = new ConnectionFailure();
  const { asked, results } = await save('my', {}, true, lost);
  expect(asked).toEqual([['rewrite', 7, 'orl']]);
  expect(results.at(-1)).toEqual(failure(lost));
  expect(capture).not.toHaveBeenCalled();
});
