import { injects } from '@core/injection';
import { type ListingRuleEntity, listingRuleTableScheme } from '../entities/ListingRuleEntity';
import { NonPersistentDatabase } from '../NonPersistentDatabase';
import type { Fill } from '../store/Writer';

export class ListingRuleDao {
  constructor(private readonly database: NonPersistentDatabase) {}

  /** The rules of these texts, such as "headline". */
  get(texts: string[]) {
    return this.database.read((rows) => rows.fetch(listingRuleTableScheme, { field: texts }));
  }

  async getMultipleFieldValidation(
    fieldNames: string[],
    propertyTypeCode: string,
    listingTypeCode: string,
  ): Promise<Record<string, ListingRuleEntity | null>> {
    const where = { fieldName: fieldNames, propertyTypeCode, listingTypeCode };
    const rules = await this.database.read((rows) => rows.fetch(listingRuleTableScheme, where));
    return Object.fromEntries(
      fieldNames.map((name) => [name, rules.find((rule) => rule.fieldName === name) ?? null]),
    );
  }

  inserts(...writers: Fill<ListingRuleEntity>[]) {
    return this.database.write((rows) => rows.createAll(listingRuleTableScheme, writers));
  }

  async hasRecords() {
    return (await this.database.read((rows) => rows.count(listingRuleTableScheme))) > 0;
  }
}
injects(ListingRuleDao, [NonPersistentDatabase], 'Singleton');
