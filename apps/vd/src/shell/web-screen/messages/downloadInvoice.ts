import { sharing } from '@platform/sharing';
import { logFailure } from '@vd/shell/logging';
import { getBillingAllowedOrigins, isAllowedBillingUrl } from '../billing/billingOrigins';
import { downloadBillingInvoicePDF } from '../billing/downloadBillingInvoicePDF';
import type { PageHost } from './PageHost';
import type { PageMessage } from './readPageMessage';

const failed = 'Failed to download invoice. Please try again.';

/** Hands an invoice to the agent as a file. The page names it, so only billing addresses are asked. */
export async function downloadInvoice({ url = '', purchaseId }: PageMessage, host: PageHost) {
  if (!isAllowedBillingUrl(url, getBillingAllowedOrigins(host.store.appState.locale))) {
    host.tell(failed);
    return;
  }
  host.setDownloading(true);
  try {
    const invoice = await downloadBillingInvoicePDF(url, purchaseId);
    host.setDownloading(false);
    await sharing.share(invoice);
  } catch (failure) {
    host.setDownloading(false);
    host.tell(failed);
    logFailure('downloading an invoice', failure);
  }
}
