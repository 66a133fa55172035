import { createFormatMessage } from '@vd/base/locale/createFormatMessage';
import { texts } from '@vd/features/promoted-listings/texts/en';
import { insufficientCqPromotedListingDesc } from './insufficientCqPromotedListingDesc';

const formatMessage = createFormatMessage(texts);
const short = { insufficientCredits: true, campaign: { stopDate: '2026-05-04' } };
const others = { insufficientCredits: false };

test.each([
  [undefined, /^(?!You don't)/],
  [{ 30: others, 7: short }, /promote listing 7\. Its campaign stops on 04-05-2026\.\n\n/],
  [{ 30: short, 7: short }, /these listings: \[7\] \[30\]\n\n/],
  [{ 30: short, 7: short, 9: short, 8: short, 200: short }, /: \[7\] \[8\] \[9\] and 2 more\n\n/],
])('of %j the agent reads %s', (campaigns, text) => {
  expect(insufficientCqPromotedListingDesc(campaigns, formatMessage, true)).toMatch(text);
});
