import { Config } from '@core/env';
import type { ManagedListing } from '../ManagedListing';
import { getRepostErrorCodesToDescription } from './getRepostErrorCodesToDescription';

const formatMessage = ({ id }: { id: string }) => id;

test.each([
  ['sg', 10006, 'ACT', 'ad_product.repost_error_reposted_recently'],
  ['th', 10006, 'ACT', 'ad_product.paid_repost_error_reposted_recently'],
  ['th', 10002, 'ACT', 'ad_product.repost_error_no_credits'],
  ['sg', 4005, 'DRAFT', 'ad_product.repost_error_credits_missmatch'],
  ['th', 4005, 'DRAFT', 'ad_product.activate_error_credits_missmatch'],
  ['th', 4005, 'ACT', 'ad_product.paid_repost_error_credits_missmatch'],
  ['sg', 77, 'ACT', 'generic.error.msg'],
] as const)('in %s failure %i of a listing in %s reads %s', (country, code, statusCode, text) => {
  jest.replaceProperty(Config, 'COUNTRY', country);
  const listing: ManagedListing = { id: 7, statusCode, charges: { repost: 2 } };

  expect(getRepostErrorCodesToDescription(code, formatMessage, listing)).toBe(text);
});
