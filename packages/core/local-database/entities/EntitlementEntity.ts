import { json, number } from '../store/columns';
import { type EntityOf, Table } from '../store/Table';

interface Product {
  features?: Record<string, unknown>;
}

export const entitlementsTableSchema = new Table('entitlements', {
  userId: { ...number, name: 'user_id', isIndexed: true },
  products: json<Record<string, Product>>(),
});
export type EntitlementEntity = EntityOf<typeof entitlementsTableSchema>;
