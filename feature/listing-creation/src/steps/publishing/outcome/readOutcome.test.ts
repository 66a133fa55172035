import { ConnectionFailure, HttpFailure, OfflineFailure, UnauthorizedFailure } from '@core/http';
import type { Settlement } from '@core/lifecycle';
import type { ListingActionType } from '../posting/baseActionTypeAtom';
import { readOutcome } from './readOutcome';

const t = (key: string, values: object = {}) => [key, ...Object.values(values)].join(' ');
const posted = { isSuccess: true };
const denied = (...denialReasons: string[]) => ({ isSuccess: false, denialReasons });
const success = (reply: unknown): Settlement<unknown> => ({ outcome: 'done', reply });
const refusedBy = (failure: Error): Settlement<unknown> => ({ outcome: 'refused', failure });
const refused = (status: number, body: object) =>
  refusedBy(new HttpFailure({ status, headers: new Headers(), text: JSON.stringify(body) }));
const adProducts = 'errors_ad_products_';

test.each<[Settlement<unknown>, isPosted: boolean, color: string, text: string]>([
  [success({ results: [posted, posted] }), true, 'green', 'preview_success_post'],
  [success({ results: [] }), true, 'green', 'preview_success_post'],
  [success({ results: [posted], isEarlier: true }), true, 'green', 'preview_earlier_order_found'],
  [success({ status: 0 }), true, 'green', 'preview_success_post'],
  [success({ results: [denied('X'), posted] }), true, 'orange', 'preview_partial_publish_success'],
  [
    success({ results: [posted, denied('X', 'INSUFFICIENT_BALANCE')] }),
    true,
    'orange',
    'preview_partial_publish_success platform_posting_error_insufficient_balance Basic',
  ],
  [
    success({ results: [denied('QUOTE_EXPIRED', 'X'), denied()] }),
    false,
    'red',
    'QUOTE_EXPIRED, X',
  ],
  [success({ results: [{ isSuccess: false }] }), false, 'red', 'common_something_went_wrong'],
  [
    success({ results: [denied('STATE_GROUP_MISMATCH')] }),
    false,
    'red',
    'preview_error_state_group_mismatch_description Basic',
  ],
  [success({ status: 10 }), false, 'red', `${adProducts}partial_success post now`],
  [success(undefined), false, 'red', `${adProducts}could_not_apply_action post now`],
  [refused(422, { status: 10002 }), false, 'red', `${adProducts}credit_needed post now`],
  [refused(403, { status: 0 }), false, 'red', `${adProducts}could_not_apply_action post now`],
  [
    refusedBy(new UnauthorizedFailure()),
    false,
    'red',
    `${adProducts}could_not_apply_action post now`,
  ],
  [refused(502, {}), false, 'orange', 'preview_refused_description'],
  [
    { outcome: 'unsent', failure: new OfflineFailure() },
    false,
    'orange',
    'preview_unsent_description',
  ],
  [
    { outcome: 'unclear', failure: new ConnectionFailure() },
    false,
    'orange',
    'preview_unclear_description',
  ],
])('%j is told as it is', (outcome, isPosted, color, description) => {
  const names = { preview_action_post_literal: 'Post Now' };
  const translate = (key: string, values?: object) => names[key as never] ?? t(key, values);
  const context = { t: translate, actionType: 'post' as ListingActionType, packageName: 'Basic' };

  expect(readOutcome(outcome, context)).toMatchObject({ isPosted, alert: { color, description } });
});
