import type { OfferingProduct } from '../../../data/listings-wrapper/OfferingProduct';
import { platformOptionOf } from './platformOptionOf';

type Situation = Parameters<typeof platformOptionOf>[1];

const draft: OfferingProduct = {
  brand: 'vd',
  currencyTypeCode: 'ad_credit',
  listingStatusCode: 'DRAFT',
  cost: 5,
  canConsume: true,
  productDuration: 90,
};
const unified: Situation = {
  isUnified: true,
  creditType: 'ad_credit',
  profile: 'my',
  isShort: () => false,
  describe: (status) => ({ ACT: 'Active' })[status],
};
const totavo = { creditType: 'totavo_credit', isShort: () => true };
const boost = { textKey: 'platform_posting_boost_visibility', type: 'secondary', color: 'green' };
const short = {
  isDisabled: true,
  isInsufficientBalance: true,
  error: 'platform_posting_error_insufficient_balance',
};

test.each<[string, Partial<OfferingProduct>, Partial<Situation>, object]>([
  ['a draft can be posted', {}, {}, { isDisabled: false, error: undefined, badge: undefined }],
  ['the other portal brings more buyers', { brand: 'orl' }, {}, { badge: boost }],
  ['and so it does on the other build', {}, { profile: 'orl' }, { badge: boost }],
  [
    'what is online is not posted again',
    { listingStatusCode: 'ACT' },
    {},
    { isDisabled: true, isActive: true, error: undefined, badge: { ...boost, textKey: 'Active' } },
  ],
  [
    'a status without a name shows its code',
    { listingStatusCode: 'DEL' },
    {},
    { isActive: false, badge: { textKey: 'DEL', color: 'neutral' } },
  ],
  [
    'without unified products no status shows',
    { listingStatusCode: 'ACT' },
    { isUnified: false, isShort: () => true },
    { isDisabled: true, isActive: false, isInsufficientBalance: false, badge: undefined },
  ],
  [
    'some listings do not belong on a portal',
    { listingStatusCode: undefined },
    {},
    { isDisabled: true, error: 'platform_posting_not_applicable' },
  ],
  ['the credits of the agent fall short', {}, { isShort: () => true }, short],
  ['or the service says so', { denialReasons: ['INSUFFICIENT_BALANCE'] }, {}, short],
  [
    'Totavo Credit is one balance for all portals',
    { currencyTypeCode: 'totavo_credit', denialReasons: ['INSUFFICIENT_BALANCE'] },
    totavo,
    { creditTypeKey: 'totavo_credits', isDisabled: false, error: undefined },
  ],
  [
    'another state is no obstacle by itself',
    { canConsume: false, denialReasons: ['STATE_GROUP_MISMATCH'] },
    {},
    { isDisabled: false, error: undefined },
  ],
  [
    'but does not make up for another one',
    { canConsume: false, denialReasons: ['STATE_GROUP_MISMATCH', 'QUOTE_EXPIRED'] },
    {},
    { isDisabled: true, error: 'platform_posting_error_quote_expired' },
  ],
  [
    'an unknown balance is no error',
    { canConsume: false, denialReasons: ['BALANCE_INFO_NOT_REQUESTED'] },
    {},
    { isDisabled: true, error: undefined },
  ],
])('%s', (_, product, situation, expected) => {
  const option = platformOptionOf({ ...draft, ...product }, { ...unified, ...situation });

  expect(option).toMatchObject(expected);
});
