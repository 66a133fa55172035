import { type BuildProfileId, buildProfileId, Config } from '@core/env';
import { CurrentLocaleRecord } from '@core/i18n';
import { createContainer } from '@core/injection';
import { success } from '@core/result';
import { StorageModule } from '@core/storage';
import { firstValueFrom } from 'rxjs';
import type { Marketplace } from '../../../data/listings-wrapper/codes';
import { GeneratePreviewUrlUseCase } from './GeneratePreviewUrlUseCase';

test.each<[BuildProfileId, locale: string, Marketplace, url: string]>([
  ['sg', 'en', 'vd', 'https://vandelo.example/listing/12/preview'],
  ['th', 'en', 'vd', 'https://vandelo.example/en/listing-preview/12'],
  ['th', 'th', 'vd', 'https://vandelo.example/listing-preview/12'],
  ['my', 'en', 'orl', 'https://orlenta.example:81/preview/listing/12'],
  ['orl', 'en', 'vd', 'https://vandelo.example/property-listing/12/preview'],
])('the %s build in "%s" previews on %s at %s', async (profile, locale, marketplace, url) => {
  const sites = {
    'portal-web': 'https://vandelo.example/portal',
    'orlenta-web': 'https://orlenta.example:81',
  };
  jest.replaceProperty(Config, 'ORIGINS', { ...Config.ORIGINS, ...sites });
  const container = createContainer();
  container.load(StorageModule);
  container.bind(buildProfileId).toConstantValue(profile);
  container.get(CurrentLocaleRecord).set(locale);

  const preview = container.get(GeneratePreviewUrlUseCase).invoke({ listingId: 12, marketplace });

  expect(await firstValueFrom(preview)).toEqual(success(url));
});
