import { injects } from '@core/injection';
import { type UserEntity, userTableScheme } from '../entities/UserEntity';
import { NonPersistentDatabase } from '../NonPersistentDatabase';
import type { Fill } from '../store/Writer';

export class UserDao {
  constructor(private readonly database: NonPersistentDatabase) {}

  /** The writer gives a new row its id. */
  upsert(id: string, writer: Fill<UserEntity>) {
    return this.database.write((rows) => rows.upsert(userTableScheme, { id }, writer));
  }

  observeUser(id: string) {
    return this.database.observe(userTableScheme, id);
  }

  observeUserCount(id: string) {
    return this.database.observeCount(userTableScheme, { id });
  }

  delete(id: string) {
    return this.database.write((rows) => rows.destroyOne(userTableScheme, id));
  }
}
injects(UserDao, [NonPersistentDatabase], 'Singleton');
