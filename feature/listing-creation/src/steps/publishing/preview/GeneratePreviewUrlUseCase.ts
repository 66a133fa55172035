import { BuildProfile, type BuildProfileId, buildProfileId } from '@core/env';
import type { HttpOrigin } from '@core/http';
import { CurrentLocaleRecord } from '@core/i18n';
import { injects } from '@core/injection';
import { getPreviewUrl } from '@core/local-database';
import { success } from '@core/result';
import { originOf } from '@core/services/originOf';
import { ObservableUseCase } from '@core/usecase';
import { of } from 'rxjs';
import { Marketplace } from '../../../data/listings-wrapper/codes';

const WwwVandeloOrigin = originOf('portal-web');
const WwwOrlentaOrigin = originOf('orlenta-web');

interface Parameters {
  listingId: number;
  marketplace: Marketplace;
}

/** Where a portal shows a listing as buyers will see it. */
export class GeneratePreviewUrlUseCase extends ObservableUseCase<[Parameters], string> {
  constructor(
    private readonly profile: BuildProfileId,
    private readonly vandelo: HttpOrigin,
    private readonly orlenta: HttpOrigin,
    private readonly locale: CurrentLocaleRecord,
  ) {
    super();
  }

  execute({ listingId, marketplace }: Parameters) {
    const site = marketplace === Marketplace.Orl ? this.orlenta : this.vandelo;
    const isEnglishOfThailand =
      this.profile === BuildProfile.Thailand && this.locale.get() === 'en';
    const path = getPreviewUrl(this.profile, marketplace).replace('{{listingId}}', `${listingId}`);
    return of(success(`${site.url.origin}${isEnglishOfThailand ? '/en' : ''}${path}`));
  }

  onException() {}
}
injects(GeneratePreviewUrlUseCase, [
  buildProfileId,
  WwwVandeloOrigin,
  WwwOrlentaOrigin,
  CurrentLocaleRecord,
]);
