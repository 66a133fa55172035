import { Config } from '@core/env';
import { contentValidatorUrl } from '@vd/base/endpoints/urls';
import { logFailure } from '@vd/base/logging/logFailure';
import { refusalOf } from '@vd/base/network/failures';
import { NetworkService } from '@vd/base/network/NetworkService';
import type { ListingDocument } from '../document/ListingDocument';
import { Validation } from './Validation';

/** Asks the service whether a text discriminates. It passes when the service cannot be asked. */
export class RasistWordsValidation extends Validation {
  async isValid(value: unknown, _listing: ListingDocument) {
    try {
      const { contain } = await NetworkService.post<{ contain?: boolean }>(
        `/${Config.COUNTRY}/contents/contains/wordLists/racist`,
        { data: { contents: [{ key: this.value || 'title', value }] } },
        { headers: { 'Content-Type': 'application/json' } },
        contentValidatorUrl(),
      );
      return contain !== true;
    } catch (failure) {
      logFailure('validating field for rasist words', failure);
      return refusalOf(failure).statusCode !== 403;
    }
  }
}
