import { injects } from '@core/injection';
import { type EntitlementEntity, entitlementsTableSchema } from '../entities/EntitlementEntity';
import { NonPersistentDatabase } from '../NonPersistentDatabase';
import type { Fill } from '../store/Writer';

export class EntitlementDao {
  constructor(private readonly database: NonPersistentDatabase) {}

  upsert(userId: number, writer: Fill<EntitlementEntity>) {
    return this.database.write((rows) =>
      rows.upsert(entitlementsTableSchema, { userId }, (entitlement) => {
        entitlement.id = String(userId);
        entitlement.userId = userId;
        writer(entitlement);
      }),
    );
  }

  observe(userId: number) {
    return this.database.observe(entitlementsTableSchema, String(userId));
  }

  observeCount(userId: number) {
    return this.database.observeCount(entitlementsTableSchema, { userId });
  }

  get(userId: number) {
    return this.database
      .read((rows) => rows.find(entitlementsTableSchema, String(userId)))
      .catch(() => undefined);
  }
}
injects(EntitlementDao, [NonPersistentDatabase], 'Singleton');
