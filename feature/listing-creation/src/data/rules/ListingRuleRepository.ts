import { injects } from '@core/injection';
import { Turns } from '@core/lifecycle';
import { ListingRuleDao, type ListingRuleEntity } from '@core/local-database';
import { defer } from 'rxjs';
import { type HeadlineRule, type ListingRules, ListingsResource } from './ListingsResource';

/** What the operator demands of headlines and fields; fetched once in each launch. */
export class ListingRuleRepository {
  private readonly turns = new Turns();

  constructor(
    private readonly dao: ListingRuleDao,
    private readonly api: ListingsResource,
  ) {}

  /** The rules of these texts: "headline", "headlineTH". Missing ones are there for the next check. */
  get(texts: string[]) {
    this.fetchIfEmpty().subscribe({ error: () => {} });
    return this.dao.get(texts);
  }

  getMultipleFieldValidation(fieldNames: string[], propertyType: string, listingType: string) {
    return this.dao.getMultipleFieldValidation(fieldNames, propertyType, listingType);
  }

  fetchIfEmpty() {
    // Who asks meanwhile waits for the first, and finds the rules stored.
    return defer(() => this.turns.run(() => this.fill()));
  }

  private async fill() {
    if (await this.dao.hasRecords()) return;
    const { rules, additionalRules } = await this.api.getListingsRules();
    const rows: Partial<ListingRuleEntity>[] = [
      ...additionalRules.headline
        .filter(({ ruleName }) => ruleName !== 'firstLetterInSentenceCapitalized')
        .map(rowOf('headline')),
      ...(additionalRules.headline_th ?? []).map(rowOf('headlineTH')),
      ...fieldRowsOf(rules),
    ];
    await this.dao.inserts(
      ...rows.map((values) => (row: ListingRuleEntity) => Object.assign(row, values)),
    );
  }
}
injects(ListingRuleRepository, [ListingRuleDao, ListingsResource], 'Singleton');

const rowOf =
  (field: string) =>
  ({ ruleName, steps }: HeadlineRule) => ({
    name: ruleName,
    steps: steps.map(({ type, condition }) => ({ type, regex: condition })),
    field,
  });

/** One row for each field of each pair of a property type and a listing type, such as "HDB__SALE". */
const fieldRowsOf = (rules: ListingRules['rules']) =>
  Object.entries(rules).flatMap(([pair, { fields }]) => {
    const [propertyTypeCode, listingTypeCode] = pair.split('__');
    return Object.entries(fields).map(([fieldName, settings]) => ({
      propertyTypeCode,
      listingTypeCode,
      fieldName,
      validation: flatten(settings),
    }));
  });

/** Takes the members of inner objects out; the later one of a name counts. */
const flatten = ({ field: _, ...settings }: Record<string, unknown>) =>
  Object.entries(settings).reduce<Record<string, unknown>>(
    (flat, [name, value]) => Object.assign(flat, isObject(value) ? value : { [name]: value }),
    {},
  );

const isObject = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
