import { json } from '../store/columns';
import { type EntityOf, Table } from '../store/Table';

export const featuresTableSchema = new Table('features', {
  features: json<Record<string, unknown>>(),
});
export type FeaturesEntity = EntityOf<typeof featuresTableSchema>;
