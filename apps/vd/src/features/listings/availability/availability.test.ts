import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { getPayloadForListingTransparencyEvent } from './AvailabilitySheet';
import { getOptionList } from './getOptionList';
import { getPromptInfo } from './getPromptInfo';
import { getPromptLocaleKey } from './getPromptLocaleKey';

test.each<[ManagedListing['promptInfo'], string]>([
  [undefined, 'none'],
  [{}, 'none'],
  [{ type: 'NLA_WARNING_PROMPT', source: 'ORGANIC' }, 'nla-warn-organic'],
  [{ type: 'IN_OFFER_PROMPT', source: 'INTERNAL' }, 'ongoing-offer-internal'],
  [{ type: 'NLA_CONFIRMED_PROMPT' }, 'nla-confirm'],
])('the question %j has the word %s', (promptInfo, word) => {
  expect(getPromptLocaleKey(getPromptInfo({ promptInfo }))).toBe(word);
});

test.each([
  ['sale', 'sold', 'Sold'],
  ['rent', 'rented', 'Rented'],
] as const)('a listing for %s ends as %s', (listingTypeCode, word, defaultMessage) => {
  const options = getOptionList({ promptInfo: getPromptInfo(), listingTypeCode });

  expect(options.map(({ value }) => value)).toEqual(['available', 'in_offer', 'completed']);
  expect(options[2]?.text).toEqual({
    id: `listing_availability_status.none.agent-action.option.${word}.text`,
    defaultMessage,
  });
});

test('analytics learns what was asked and answered', () => {
  const asked = { location: 'hamburger_menu', listingPosition: 2, agentId: 5, listingId: 7 };
  const payload = { agent_id: 5, listing_id: 7, report_type: null, loc: 'hamburger_menu' };

  expect(getPayloadForListingTransparencyEvent(asked)).toEqual({ ...payload, listing_rank: 2 });
});
