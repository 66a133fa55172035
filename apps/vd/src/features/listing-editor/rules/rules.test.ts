import type { Country, SupportedLocale } from '@vd/base/constants/markets';
import { createSerializer } from '../fields/serializers/createSerializer';
import { buildRules } from './buildRules';
import type { FieldEntry } from './RulesConfiguration';

/** An entry with those within it. */
const withChildren = (entry: FieldEntry): FieldEntry[] => [
  entry,
  ...(entry.children ?? []).flatMap(withChildren),
];

test.each<[Country, SupportedLocale]>([
  ['sg', 'en'],
  ['my', 'en'],
  ['th', 'en'],
  ['th', 'th'],
])('the rules of %s in %s name nothing that is not there', (market, locale) => {
  const { fieldsMap, fieldGroupMap, validationMap, attributesMap, ...steps } = buildRules(
    market,
    locale,
  );
  const { existing_property, new_property, default: search } = steps.location_fields;
  const groups = [
    search,
    ...Object.values(existing_property),
    ...Object.values(new_property),
    ...Object.entries(steps.unit_details_fields)
      // Only homes have rooms to let.
      .filter(([type]) => market !== 'th' || type !== 'ROOM')
      .flatMap(([, byType]) => Object.values(byType ?? {})),
  ];
  const tags = Object.values(fieldGroupMap).flatMap((group) => group ?? []);
  const fields = Object.values(fieldsMap).flatMap((entry) => (entry ? withChildren(entry) : []));

  expect(groups.filter((group = '') => !fieldGroupMap[group])).toEqual([]);
  expect(tags.filter((tag) => !fieldsMap[tag])).toEqual([]);
  expect(
    fields.flatMap(({ validations = [], attributes = [], serializer, type, label, name }) => [
      ...validations.filter((tag) => !validationMap[tag]),
      ...attributes.filter((tag) => !attributesMap[tag]),
      ...(serializer && !createSerializer(serializer) ? [serializer.name] : []),
      ...(type && (label || type === 'line') ? [] : [`${name} without a text`]),
    ]),
  ).toEqual([]);
});

test('an agent in Thailand reads Thai', () => {
  const { fieldsMap, validationMap } = buildRules('th', 'th');
  const texts = Object.values(fieldsMap)
    .flatMap((entry) => (entry ? withChildren(entry) : []))
    .flatMap(({ label, placeHolderText }) => [label, placeHolderText]);
  const messages = Object.values(validationMap).map((entry) => entry?.onAction?.errorMessage);

  expect(texts.filter((text) => text && !/[\u0E00-\u0E7F]/.test(text))).toEqual([]);
  expect(messages.filter((message) => message && !message.th)).toEqual([]);
});
