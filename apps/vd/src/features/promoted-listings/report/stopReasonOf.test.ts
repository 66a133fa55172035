import type { PromoteTerminatedReason } from '@vd/domain/campaigns/campaignCodes';
import { stopReasonOf } from './stopReasonOf';

const lack = 'insufficientBalance';

test.each<[PromoteTerminatedReason, boolean, boolean, string]>([
  [lack, true, false, 'insufficientBalance'],
  [lack, true, true, 'insufficientBalance.ac'],
  [lack, false, false, 'description.insufficientBalance'],
  [lack, false, true, 'description.ac.insufficientBalance'],
  ['listingChanged', true, true, 'description.listingChanged'],
])(
  'a campaign ended by %s (stopping: %s, paid by ad credits: %s) says "%s"',
  (terminatedReason, isStopping, isPaidByAdCredits, text) => {
    const reason = stopReasonOf(
      { statusCode: 'terminated', terminatedReason },
      { isStopping, isPaidByAdCredits },
    );
    expect(reason).toBe(`promote_listing.campaign_stopped.${text}`);
  },
);
