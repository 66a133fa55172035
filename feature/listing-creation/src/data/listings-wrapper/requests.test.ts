import { CurrentLocaleRecord } from '@core/i18n';
import type { Container, Token } from '@core/injection';
import { ReferenceDataDao } from '@core/local-database';
import type { ObservableUseCase } from '@core/usecase';
import { lastValueFrom, toArray } from 'rxjs';
import { FetchReferenceDataUseCase } from '../loading/FetchReferenceDataUseCase';
import { LoadAccountManagerUseCase } from '../loading/LoadAccountManagerUseCase';
import { LoadCreditSummaryUseCase } from '../loading/LoadCreditSummaryUseCase';
import {
  LocationGroupFilter,
  LocationLevel,
  LocationRepository,
} from '../places/LocationRepository';
import { LoadProjectDetailsUseCase } from '../project/LoadProjectDetailsUseCase';
import { sandbox, signIn } from '../testing/signIn';
import { DeskoraResource } from './DeskoraResource';
import { ListingsApi } from './ListingsApi';

test.each<[string, (container: Container) => Promise<unknown>, line: string | RegExp]>([
  [
    'offerings for several listings',
    (container) => container.get(DeskoraResource).getOfferingsV2([24010012, 24010013], 'activate'),
    /offerings\?listingIds=24010012(,|%2C)24010013&t=\d+&groupTypeCodes=activate&includeBalance=false$/,
  ],
  [
    'credits alone',
    (container) => container.get(ListingsApi).getCreditSummary(),
    /credit-summary$/,
  ],
  [
    'all districts',
    (container) => container.get(LocationRepository).getLocationData(LocationLevel.District),
    /level\/500\?limit=500&parentLevelCodes=all$/,
  ],
  [
    'the cities of a state',
    (container) =>
      container
        .get(LocationRepository)
        .getLocationData(LocationLevel.City, 'johor', LocationGroupFilter.NonKlangValley),
    /level\/600\?limit=500&parentId=johor&group=nonklangvalley$/,
  ],
  [
    'a project',
    (container) =>
      lastValueFrom(container.get(LoadProjectDetailsUseCase).invoke({ projectId: 3001 })),
    /project\?country=malaysia&brand=orl&property_id=3001&language=en$/,
  ],
])('%s', async (_, ask, line) => {
  const container = await signIn('orl');
  await ask(container);
  expect(sandbox.requests.map((request) => request.line)).toEqual([expect.stringMatching(line)]);
  expect(sandbox.requests[0]?.status).toBe(200);
});

test('what an offer leaves open as null is missing', async () => {
  const products = [{ brand: 'vd', cost: 3, remaining: null, denialReasons: null }];
  const container = await signIn();
  sandbox.faults.order({ request: 'offerings', status: 200, body: { products }, times: 2 });
  const offers = [
    container.get(DeskoraResource).getOfferings(1),
    container.get(ListingsApi).getListingPrices(1, ''),
  ];
  const known = { products: [{ brand: 'vd', cost: 3 }] };
  expect(await Promise.all(offers)).toStrictEqual([known, known]);
});

test.each([
  ['orl', undefined, { 'x-region': 'my', 'x-brand': 'orl', 'accept-language': 'en-GB' }],
  ['th', 'th', { 'x-region': 'th', 'x-brand': 'vd', 'accept-language': 'th-TH' }],
] as const)(
  '%s: the service is told where the app is at home',
  async (profile, locale, headers) => {
    const container = await signIn(profile);
    // There before the agent has logged in, and with that chosen a language.
    const api = container.get(ListingsApi);
    if (locale) container.get(CurrentLocaleRecord).set(locale);
    await api.getCreditSummary();
    expect(sandbox.requests[0]?.headers).toMatchObject({ 'x-source': 'mobile', ...headers });
  },
);

test('what the wizard loads arrives, each as its use case says it', async () => {
  const container = await signIn();
  const results = (useCase: Token<ObservableUseCase>) =>
    lastValueFrom(container.get(useCase).invoke().pipe(toArray()));

  expect(await results(LoadCreditSummaryUseCase)).toMatchObject([
    { status: 'loading' },
    { data: { data: [{ currencyTypeCode: 'ad_credit', brand: 'vd' }, expect.anything()] } },
  ]);
  expect(await results(LoadAccountManagerUseCase)).toMatchObject([
    { data: { name: 'Amelia Goh' } },
  ]);
  expect(await results(FetchReferenceDataUseCase)).toEqual([{ status: 'success' }]);
  expect(await container.get(ReferenceDataDao).get(['hdbTypes'])).toHaveLength(5);
});
