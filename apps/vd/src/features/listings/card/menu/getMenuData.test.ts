import { Config } from '@core/env';
import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import type { FeatureFlags } from '@vd/domain/listing/FeatureFlags';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import type { CardActions } from '../actions/useCardActions';
import { getMenuData } from './getMenuData';

const tomorrow = { expiry: { unix: Date.now() / 1000 + 86_400 } };
const yesterday = { expiry: { unix: Date.now() / 1000 - 86_400 } };
const bulk = { 'mobile-bulk-actions': true };

const cardOf = (item: Partial<ManagedListing>, isListCardExpanded = false): CardContext => ({
  item: { id: 7, ...item },
  headerTitle: '',
  listingPosition: 1,
  issues: [],
  isListCardExpanded,
  setListCardExpanded: () => undefined,
});

test.each([
  ['sg', { statusCode: 'ACT' }, 'edit note update-status share live-preview deactivate'],
  ['my', { statusCode: 'ACT' }, 'edit note update-status share live-preview deactivate'],
  ['th', { statusCode: 'ACT' }, 'edit note mark-sold share live-preview deactivate'],
  ['sg', { statusCode: 'DRAFT' }, 'edit note activate live-preview remove'],
  ['th', { statusCode: 'SUSP' }, 'edit note activate live-preview remove'],
] as const)('in %s the menu of %j offers: %s', (country, item, expected) => {
  jest.replaceProperty(Config, 'COUNTRY', country);
  const ids = getMenuData(cardOf(item), {} as CardActions, {}).map(({ id }) => id);

  expect(ids.join(' ').replaceAll('option-', '')).toBe(expected);
});

test.each([
  ['sg', { statusCode: 'DRAFT' }, 'listings.activate'],
  ['sg', { statusCode: 'EXP', dates: yesterday }, 'listings.reactivate'],
  ['sg', { statusCode: 'DEL', dates: tomorrow }, 'listings.resume'],
  ['my', { statusCode: 'DEL', dates: tomorrow }, 'listings.resume'],
  ['my', { statusCode: 'EXP', dates: yesterday }, 'adproduct.repost.name'],
  ['th', { statusCode: 'COMP' }, 'listings.reactivate'],
] as const)('in %s a listing with %j comes back by %s', (country, item, title) => {
  jest.replaceProperty(Config, 'COUNTRY', country);

  expect(getMenuData(cardOf(item), {} as CardActions, {})[2]).toMatchObject({ title });
});

test('listings are selected from closed cards, and a note leaves a mark', () => {
  const idsOf = (isExpanded: boolean, flags: FeatureFlags) =>
    getMenuData(cardOf({ statusCode: 'ACT' }, isExpanded), {} as CardActions, flags).map(
      ({ id }) => id,
    );
  expect(idsOf(false, bulk)).toContain('option-select-multiple');
  expect(idsOf(true, bulk)).not.toContain('option-select-multiple');
  expect(idsOf(false, {})).not.toContain('option-select-multiple');

  const [, note] = getMenuData(cardOf({ notes: 'Keys' }), {} as CardActions, {});
  expect(note?.marker).toBe('dot');
});
