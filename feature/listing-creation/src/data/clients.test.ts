import type { BuildProfileId } from '@core/env';
import type { Container } from '@core/injection';
import { KycApi } from '@core/services/agent-verification';
import { AutocompleteApi } from '@core/services/public-listing';
import { CeaApi } from './agents/CeaApi';
import { PostalCodeValidationResource } from './geocoding/PostalCodeValidationResource';
import { AiVideoResource } from './media/AiVideoResource';
import { ListingPublishingRepository } from './publishing/ListingPublishingRepository';
import { sandbox, signIn } from './testing/signIn';

type Ask = (container: Container, listingId: number) => Promise<unknown>;

test.each<[BuildProfileId, string, Ask, line: string, answer: unknown]>([
  [
    'sg',
    'whose a licence is',
    (it) => it.get(CeaApi).verifyAgent('1001', 'R012345A'),
    'GET /agent-registry/v1/cea/agent?deskoraId=1001&licenseId=R012345A',
    { name: 'Lim Hui Min' },
  ],
  [
    'orl',
    'how far the check of an agent is',
    (it) => it.get(KycApi).getAgentKyc({ deskoraId: 1001, brand: 'orl', agentCountry: 'Malaysia' }),
    'GET /agent-verification/agent/kyc?deskoraId=1001&brand=orl&agentCountry=Malaysia',
    { data: { agentVerificationStatus: 'pending' } },
  ],
  [
    'orl',
    'a postal code of Malaysia',
    (it) => it.get(PostalCodeValidationResource).validate('50480'),
    'GET /geocoding/geocode?components=country:MY|postal_code:50480',
    { status: 'OK', results: [{ geometry: { location: { lat: 3.1676 } } }] },
  ],
  [
    'th',
    'a postal code that is none',
    (it) => it.get(PostalCodeValidationResource).validate('1 a&b'),
    'GET /geocoding/geocode?components=country:TH|postal_code:1 a&b',
    { status: 'ZERO_RESULTS' },
  ],
  [
    'sg',
    'a place by name',
    (it) =>
      it.get(AutocompleteApi).search({ query: 'sinaran', limit: 1, region: 'sg', locale: 'en' }),
    'GET /public-listing/v1/autocomplete?query=sinaran&limit=1&region=sg&locale=en',
    [{ displayText: 'The Sinaran Suites' }],
  ],
  [
    'sg',
    'a video made by AI',
    (it, id) => it.get(AiVideoResource).updateVideoGenerationIntent(id),
    'GET /ai-video/v1/aivideo/updateVideoGenIntent?listingId=24010001',
    { generateVideo: true },
  ],
  [
    'sg',
    'a repost',
    (it, id) => it.get(ListingPublishingRepository).repostListing(id, '1001', 3, 'wizard'),
    'POST /ad-products/api/v1/listing/repost',
    { status: 0 },
  ],
])('on %s, a service is asked for %s', async (profile, _, ask, line, answer) => {
  const container = await signIn(profile);

  expect(await ask(container, 24_010_001)).toMatchObject(answer as object);

  const lines = sandbox.requests.map((request) => request.line.replaceAll('+', ' '));
  expect(lines.map(decodeURIComponent)).toEqual([line]);
});
