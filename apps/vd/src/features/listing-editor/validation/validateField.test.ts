import { waitFor } from '@testing-library/react-native';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import type { FieldEntry, ValidationEntry } from '../rules/RulesConfiguration';
import { editListingOf } from '../stores/editListingOf';
import { Condition, ValidationType } from './Condition';
import { validateField } from './validateField';

const says = (en: string) => ({ errorMessage: { en } });

const validationMap: Record<string, ValidationEntry> = {
  required: { should: Condition.NotEquals, value: '', onAction: says('{0} is needed.') },
  short: { should: Condition.MaxLength, value: 5, onAction: says('{1} letters at most.') },
  silent: { should: Condition.MaxLength, value: 1 },
  fair: { should: Condition.RasistWords, onAction: says('Not fair.') },
  optional: { is: Condition.IgnoreRestValidationIf, value: '' },
  chain: {
    is: Condition.MaxLength,
    value: 1,
    onAction: { type: 'validation', value: ['missing', 'short'] },
  },
  psf: {
    is: Condition.MaxPsf,
    field: '$.size',
    value: 10,
    onAction: { errorMessage: { en: 'At most {1}.', type: 'price' } },
  },
};

/** A field on the screen of the details, with these checks. */
async function editField(tag: string, validations: string[], listing = {}) {
  const editor = editListingOf(await launchWithAgent());
  const screen = editor.unitDetailScreen;
  const entry: FieldEntry = {
    label: 'Name',
    validations,
    serializer: { name: 'field', field: '$.value' },
  };
  const config = { ...editor.config, validationMap, fieldsMap: { [tag]: entry } };
  editor.config = config;
  editor.listing = listing;
  const record = await screen.createField(editor.listing, config, tag);
  if (!record) throw new Error('There is no field.');
  screen.fields = [record];
  const validate = (value: unknown) => {
    editor.listing.value = value;
    return validateField({
      editor,
      screen,
      record,
      value,
      type: ValidationType.All,
      validations: record.validations,
      formatMessage: ({ id }, values) => `${id} ${JSON.stringify(values)}`,
    });
  };
  return { validate, screen, message: () => screen.errors[tag]?.message };
}

test.each([
  [['required', 'short'], '', 'Name is needed.'],
  [['required', 'short'], 'a long text', '5 letters at most.'],
  [['required', 'short'], 'short', ''],
  [['silent', 'required'], 'text', ''],
  [['optional', 'required'], '', ''],
  [['chain'], 'a long text', '5 letters at most.'],
  [['chain'], 'text', ''],
  [['psf'], '1000001', 'At most 1,000,000.'],
])('%j say of "%s": "%s"', async (validations, value, message) => {
  const field = await editField('name', validations, { size: '100000' });

  expect(field.validate(value)).toBe(message === '');
  expect(field.message()).toBe(message);
});

test('an answer that comes later counts for the text that it was asked for', async () => {
  const { validate, message } = await editField('name', ['fair']);
  const request = 'POST /content-validator/v1/sg/contents/contains/wordLists/racist';

  expect(validate('locals only')).toBe(true);
  await waitFor(() => expect(message()).toBe('Not fair.'));
  // Until it is known better, the text stays wrong.
  expect(validate('no foreigners')).toBe(false);

  sandbox.faults.order({ request, hold: true });
  validate('locals only');
  validate('Near the sea');
  await waitFor(() => expect(message()).toBe(''));
  sandbox.faults.release();
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(message()).toBe('');
});

test('a new price says whether the floor area suits it', async () => {
  const listing = { price: { value: 1 }, sizes: { floorArea: [{ value: '100' }] } };
  const { validate, screen } = await editField('price', [], listing);
  validate(1);

  expect(screen.errors.floor_area?.message).toBe('floor_size_exceed_error {"minSize":50}');
});
