import { injects } from '@core/injection';
import { type FeaturesEntity, featuresTableSchema } from '../entities/FeaturesEntity';
import { NonPersistentDatabase } from '../NonPersistentDatabase';
import type { Fill } from '../store/Writer';

export class FeaturesDao {
  constructor(private readonly database: NonPersistentDatabase) {}

  /** The writer gives a new row its id. */
  upsert(id: string, writer: Fill<FeaturesEntity>) {
    return this.database.write((rows) => rows.upsert(featuresTableSchema, { id }, writer));
  }

  observe(id: string) {
    return this.database.observe(featuresTableSchema, id);
  }

  observeCount(id: string) {
    return this.database.observeCount(featuresTableSchema, { id });
  }

  get(id: string) {
    return this.database.read((rows) => rows.find(featuresTableSchema, id)).catch(() => undefined);
  }

  delete(id: string) {
    return this.database.write((rows) => rows.destroyOne(featuresTableSchema, id));
  }
}
injects(FeaturesDao, [NonPersistentDatabase], 'Singleton');
