import { json, optional, text } from '../store/columns';
import { type EntityOf, Table } from '../store/Table';

interface Step {
  type: string;
  regex: string;
}

/** Two kinds of rules, each of which leaves the other's fields empty. */
export const listingRuleTableScheme = new Table('validationRule', {
  // What a text, such as the headline, must look like
  name: optional(text),
  steps: json<Step[]>(),
  field: optional(text),
  // What a field may hold, for one type of property and of listing
  propertyTypeCode: { ...optional(text), name: 'property_type_code' },
  listingTypeCode: { ...optional(text), name: 'listing_type_code' },
  fieldName: { ...optional(text), name: 'field_name' },
  validation: json<Record<string, unknown>>(),
});
export type ListingRuleEntity = EntityOf<typeof listingRuleTableScheme>;
