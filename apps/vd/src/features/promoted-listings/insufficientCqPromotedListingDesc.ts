import { dashedDateFormat } from '@vd/base/utilities/dates/shortDates';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import type { ConfigType } from 'dayjs';

/** By listing id. */
type Campaigns = Partial<
  Record<string, { insufficientCredits?: boolean; campaign?: { stopDate?: ConfigType } }>
>;

const named = 3;

/** Which promoted listings the agent has too few credits for, and whom to ask. */
export function insufficientCqPromotedListingDesc(
  campaigns: Campaigns | undefined,
  formatMessage: FormatMessage,
  isPaidByAdCredits: boolean,
) {
  const contact = 'promote_listing.contact.account.manager.desc';
  const closing = formatMessage({ id: isPaidByAdCredits ? `${contact}.ac` : contact });
  if (!campaigns) return closing;

  // Numbers as keys come in rising order.
  const ids = Object.keys(campaigns).filter((id) => campaigns[id]?.insufficientCredits);
  const describe = (amount: string, values: Record<string, string | number>) => {
    const credits = isPaidByAdCredits ? 'ac' : 'cq';
    const id = `promote_listing.insufficient.${credits}.${amount}.desc`;
    return `${formatMessage({ id }, values)}\n\n${closing}`;
  };
  const [first = ''] = ids;
  if (ids.length === 1) {
    const stopDate = dashedDateFormat(campaigns[first]?.campaign?.stopDate);
    return describe('1.listing', { listingId: first, stopDate });
  }
  const descIds = ids
    .slice(0, named)
    .map((id) => ` [${id}]`)
    .join('');
  return ids.length <= named
    ? describe('3.or.less.listings', { descIds })
    : describe('3.or.more.listings', { descIds, amount: ids.length - named });
}
