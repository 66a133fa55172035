import { type BuildProfileId, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import {
  type ListingCreationEntity,
  listingCreationTableScheme,
} from '../entities/ListingCreationEntity';
import { getFieldsConfig } from '../fields/getFieldsConfig';
import { NonPersistentDatabase } from '../NonPersistentDatabase';
import type { Fill } from '../store/Writer';

/** The drafts of listings: "1" is the first of this launch, "2" the second. */
export class ListingDao {
  /** Not the number of rows: the next agent's drafts must not be taken for those of one who has left. */
  private made = 0;

  constructor(
    private readonly database: NonPersistentDatabase,
    private readonly buildProfile: BuildProfileId | undefined,
  ) {}

  /** Writes to the draft with this id, or, without one, to a new draft. */
  upsertListing(id?: string | null, writer: Fill<ListingCreationEntity> = () => {}) {
    return this.database.write(async (rows) => {
      if (id) return rows.update(listingCreationTableScheme, id, writer);

      return rows.create(listingCreationTableScheme, (draft) => {
        this.made += 1;
        draft.id = String(this.made);
        writer(draft);
      });
    });
  }

  observe(id: string) {
    return this.database.observe(listingCreationTableScheme, id);
  }

  get(id: string) {
    return this.database.read((rows) => rows.find(listingCreationTableScheme, id));
  }

  /** The drafts of a listing: it has one for each time that the agent has opened it. */
  async idsOf(listingId: number) {
    const drafts = await this.database.read((rows) =>
      rows.fetch(listingCreationTableScheme, { listingId }),
    );
    return drafts.map(({ id }) => id);
  }

  async getConfig() {
    return getFieldsConfig(this.buildProfile);
  }
}
injects(ListingDao, [NonPersistentDatabase, buildProfileId], 'Singleton');
