import type { Country, SupportedLocale } from '@vd/base/constants/markets';
import {
  FieldType,
  FieldTypes,
  ListingTypeCodes,
  ReferenceDataCodeType,
  TypeOfAttributes,
} from '../editorEnums';
import { Condition } from '../validation/Condition';
import {
  MAX_FLOOR_SIZE_LENGTH,
  MAX_MAINTENANCE_LENGTH,
  MAX_PRICE_LENGTH,
} from '../validation/limits';
import { kindsByType } from './propertyTypes';
import type {
  AttributeEntry,
  FieldEntry,
  RuleAction,
  RulesConfiguration,
  ValidationEntry,
} from './RulesConfiguration';
import { attributeRows } from './tables/attributeRows';
import { fieldRows } from './tables/fieldRows';
import { fieldTexts } from './tables/fieldTexts';
import { groupRows } from './tables/groupRows';
import { rowsOf } from './tables/readTable';
import { validationRows } from './tables/validationRows';

type Row = Partial<Record<string, string>>;

/** A member of an enum by its name in a table; an empty cell names none. */
function memberOf<Members extends object>(members: Members, name = '') {
  if (!name) return undefined;
  const member = Object.entries(members).find(([key]) => key === name);
  if (!member) throw new Error(`The rules name "${name}", which is unknown.`);
  return member[1] as Members[keyof Members];
}

const words = (cell = '') => cell.split(' ').filter(Boolean);

const limits: Partial<Record<string, number>> = {
  MAX_PRICE_LENGTH,
  MAX_FLOOR_SIZE_LENGTH,
  MAX_MAINTENANCE_LENGTH,
};

/** Numbers, yes and no as what they are. */
function parse(cell = '') {
  if (cell === 'true' || cell === 'false') return cell === 'true';
  return limits[cell] ?? (/^\d+$/.test(cell) ? Number(cell) : cell);
}

/** "Hidden true" hides a field. */
function actionOf(cell?: string): RuleAction | undefined {
  const [type, value] = words(cell);
  return type ? { type: memberOf(FieldType, type), value: parse(value) } : undefined;
}

const attributeOf = (row: Row, locale: SupportedLocale): AttributeEntry => ({
  field: row.path || undefined,
  is: memberOf(TypeOfAttributes, row.kind),
  value: parse((locale === 'th' && row['in Thai']) || row.value),
  onSuccess: actionOf(row['if so']),
  onAction: actionOf(row['if not']),
});

function validationOf({ condition, path, value, en, th }: Row): ValidationEntry {
  const should = memberOf(Condition, condition);
  const isPrice = should === Condition.MinPsf || should === Condition.MaxPsf;
  return {
    field: path || undefined,
    should,
    value: parse(value),
    onAction: en ? { errorMessage: { en, th, ...(isPrice && { type: 'price' }) } } : undefined,
  };
}

function fieldOf(row: Row, locale: SupportedLocale): FieldEntry {
  const { field = '', serializer, path } = row;
  const texts = fieldTexts.find((one) => one.field === field);
  const label = texts?.[locale] || texts?.en;
  const [codeType, code, parentCode] = words(row.options);
  return {
    name: field.split('.').at(-1),
    type: memberOf(FieldTypes, row.control),
    label,
    placeHolderText: texts?.[`hint ${locale}`] || texts?.['hint en'] || label,
    serializer: serializer ? { name: serializer, field: path || undefined } : undefined,
    validations: words(row.checks),
    attributes: words(row.attributes),
    formatter: field,
    referenceDataCode: code,
    referenceDataCodeType: memberOf(ReferenceDataCodeType, codeType),
    referenceDataParentCode: parentCode,
  };
}

function fieldsOf(market: Country, locale: SupportedLocale) {
  const fields: RulesConfiguration['fieldsMap'] = {};
  for (const row of rowsOf(fieldRows, market)) {
    const [tag = '', child] = (row.field ?? '').split('.');
    const entry = fieldOf(row, locale);
    const group = fields[tag];
    if (child && group) group.children = [...(group.children ?? []), entry];
    else fields[tag] = entry;
  }
  return fields;
}

/** Puts the tables together for a market and a language. */
export function buildRules(market: Country, locale: SupportedLocale): RulesConfiguration {
  const entries = <Entry>(rows: Record<string, string>[], key: string, make: (row: Row) => Entry) =>
    Object.fromEntries(rowsOf(rows, market).map((row) => [row[key] ?? '', make(row)]));
  const fieldGroupMap = entries(groupRows, 'group', ({ fields }) => words(fields));

  const byType = (groupOf: (kind: string) => string) =>
    Object.fromEntries(kindsByType(market).map(([type, kind]) => [type, groupOf(kind)]));
  const newPlace = (kind: string) =>
    `location_new_${kind}` in fieldGroupMap ? `location_new_${kind}` : 'location_new_home';
  const undecided = (kind: string) =>
    kind === 'commercial' ? 'unit_details_default_commercial' : 'unit_details_default';
  const { Sale, Rent, RentUi, Room, Opt } = ListingTypeCodes;

  return {
    fieldsMap: fieldsOf(market, locale),
    validationMap: entries(validationRows, 'check', validationOf),
    attributesMap: entries(attributeRows, 'attribute', (row) => attributeOf(row, locale)),
    fieldGroupMap,
    location_fields: {
      default: 'location_search',
      existing_property: byType(() => 'location_existing'),
      new_property: { default: 'location_new', ...byType(newPlace) },
    },
    unit_details_fields: {
      [Sale]: byType((kind) => `sale_${kind}`),
      [Opt]: byType((kind) => `sale_${kind}`),
      [Rent]: byType((kind) => `rent_${kind}`),
      [Room]: byType(() => 'room'),
      [RentUi]: byType(undecided),
    },
  };
}
