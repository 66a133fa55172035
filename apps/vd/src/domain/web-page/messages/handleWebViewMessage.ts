import { links } from '@platform/links';
import { sharing } from '@platform/sharing';
import { isOwnSite } from '@platform/web-view/isOwnSite';
import { NOOP } from '@vd/base/constants/defaults';
import { logFailure } from '@vd/base/logging/logFailure';
import { getBillingAllowedOrigins, isAllowedBillingUrl } from '../billingOrigins';
import { downloadBillingInvoicePDF } from '../downloadBillingInvoicePDF';
import { handleListingOutcome, showListings } from './handleListingOutcome';
import type { PageHost } from './PageHost';
import { creditConversionPage, creditReportPage } from './pages';
import { type PageMessage, readPageMessage } from './readPageMessage';

type Handler = (message: PageMessage, host: PageHost) => unknown;

/** What a page posts as a bare text. */
export const WebViewMessages = { ListingManagement: 'LMP', Refresh: 'REFRESH' } as const;

const handlePlainMessage = (text: string, host: PageHost) => {
  if (text === WebViewMessages.ListingManagement) showListings(host);
  else if (text === WebViewMessages.Refresh) host.refresh();
  else if (/\/announcement\/./.test(text)) host.leaveAlone();
};

const failed = 'Failed to download invoice. Please try again.';

/** Hands an invoice to the agent as a file. The page names it, so only billing addresses are asked. */
async function downloadInvoice({ url = '', purchaseId }: PageMessage, host: PageHost) {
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

const actions = new Map<string | undefined, Handler>([
  [
    'consumptionReports',
    ({ creditType }, { store, replace }) => {
      const isUnified = !!store.features.data['unified-reports-page'];
      replace(creditReportPage(store.appState.locale, isUnified, creditType));
    },
  ],
  [
    'creditConversion',
    ({ url }, { store, replace }) =>
      url ? links.open(url) : replace(creditConversionPage(store.appState.locale)),
  ],
  ['downloadInvoicePDF', downloadInvoice],
  ['navigateBack', (_, { close }) => close()],
  ['handleOpenURL', ({ url = '', payload }) => links.open(payload.url ?? url)],
]);

const handleAgentProfile: Handler = ({ action, shared }, { close }) => {
  const { title = '', url = '' } = shared;
  if (action === 'exit') close();
  if (action === 'share' && (title || url)) sharing.share({ title, message: url }).catch(NOOP);
};

/** A page may lead on to another of ours, which then has the screen for itself. */
const showNextPage = (uri: string, { params, replace }: PageHost) => {
  if (!isOwnSite(uri)) return;
  replace({
    uri,
    headerTitle: false,
    useToolbar: false,
    useSafe: params.useSafe,
    safeAreaBackgroundColor: params.safeAreaBackgroundColor,
    statusBarColor: 'dark-content',
    isRemoveHeader: true,
  });
};

/** Does what a page in the app asks for. Whatever it says, it never chooses a path or a script. */
export function handleWebViewMessage(text: string, host: PageHost) {
  const message = readPageMessage(text);
  if (!message) {
    setTimeout(() => handlePlainMessage(text, host), 0);
    return;
  }
  const { action, source, payload } = message;
  const handle = actions.get(action);
  const isCreditSummary =
    action === 'handleRedirection' && payload.page === 'creditConversionSummaryVD';

  if (handle) handle(message, host);
  else if (source === 'agent-profile-v3') handleAgentProfile(message, host);
  else if (isCreditSummary && payload.url) showNextPage(payload.url, host);
  else handleListingOutcome(message, host);
}
