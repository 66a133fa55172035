import { injects } from '@core/injection';
import { ListingDao } from '@core/local-database';
import { DraftRepository } from '../listing/DraftRepository';

/** The photos, plans, videos and tours of a draft. */
export class ListingMediaRepository extends DraftRepository {
  updateMediaIncluded = this.writes('mediaIncluded');
  updateMediaExcluded = this.writes('mediaExcluded');
}
injects(ListingMediaRepository, [ListingDao], 'Singleton');
