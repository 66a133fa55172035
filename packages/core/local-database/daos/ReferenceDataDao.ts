import { injects } from '@core/injection';
import {
  type ReferenceDataEntity,
  referenceDataTableScheme,
} from '../entities/ReferenceDataEntity';
import { NonPersistentDatabase } from '../NonPersistentDatabase';
import type { Fill } from '../store/Writer';

export class ReferenceDataDao {
  constructor(private readonly database: NonPersistentDatabase) {}

  get(types: string[]) {
    return this.database.read((rows) => rows.fetch(referenceDataTableScheme, { type: types }));
  }

  inserts(...writers: Fill<ReferenceDataEntity>[]) {
    return this.database.write((rows) => rows.createAll(referenceDataTableScheme, writers));
  }

  clear() {
    return this.database.write((rows) => rows.destroy(referenceDataTableScheme));
  }

  async hasRecords() {
    return (await this.database.read((rows) => rows.count(referenceDataTableScheme))) > 0;
  }
}
injects(ReferenceDataDao, [NonPersistentDatabase], 'Singleton');
