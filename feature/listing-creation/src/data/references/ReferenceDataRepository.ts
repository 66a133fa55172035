import { injects } from '@core/injection';
import { Turns } from '@core/lifecycle';
import { ReferenceDataDao, type ReferenceDataEntity } from '@core/local-database';
import { ReferenceApi, type ReferenceEntry } from '@core/services/listings-wrapper';
import { defer } from 'rxjs';

/** What can be chosen for the fields of a listing; fetched once in each launch. */
export class ReferenceDataRepository {
  private readonly turns = new Turns();

  constructor(
    private readonly dao: ReferenceDataDao,
    private readonly api: ReferenceApi,
  ) {}

  get(types: readonly string[]) {
    return this.dao.get([...types]);
  }

  fetchIfEmpty() {
    // Who asks meanwhile waits for the first, and finds the tables filled.
    return defer(() => this.turns.run(() => this.fill()));
  }

  private async fill() {
    if (await this.dao.hasRecords()) return;
    const tables = await this.api.getReference();
    const entries = Object.entries(tables).flatMap(([type, table = []]) =>
      table.map((entry) =>
        roomTables.includes(type) ? transformRooms(entry, type) : { ...entry, type },
      ),
    );
    await this.dao.inserts(
      ...entries.map(
        ({ type, code, description, parentCode, parentName }) =>
          (row: ReferenceDataEntity) => {
            Object.assign(row, { type, code, description, parentCode, parentName });
          },
      ),
    );
  }
}
injects(ReferenceDataRepository, [ReferenceDataDao, ReferenceApi], 'Singleton');

const roomTables = ['bedrooms', 'bathrooms', 'extrarooms'];

/** Numbers of rooms stand as numbers, "3" or "5+". What has the code -1 has a name instead. */
export function transformRooms<T extends Partial<ReferenceEntry>>(entry: T, type: string) {
  const { code, description = '' } = entry;
  const number = code === '0' ? '0' : description.replace(/[^\d+]+/g, '');
  return { ...entry, type, description: code === '-1' ? description : number };
}
