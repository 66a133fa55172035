import { shared, type World } from '../World';
import { backButton, messageButton, webPage } from './webPage';

/** What the agents of a market have paid for credits. */
export const receiptsOf = shared(() => [
  { purchaseId: 9001, receiptNumber: '2026/11/0042', amount: 'S$ 120.00' },
  { purchaseId: 9002, receiptNumber: '', amount: 'S$ 60.00' },
]);

export const receiptsPage = (world: World) => {
  const receipts = receiptsOf(world).map(({ purchaseId, receiptNumber, amount }) => {
    const url = `${world.settings.ORIGINS.billing}/v1/receipts/${purchaseId}`;
    const message = { action: 'downloadInvoicePDF', url, purchaseId };
    return `<li>${receiptNumber || purchaseId} · ${amount} ${messageButton('Download', message)}</li>`;
  });
  return webPage('Receipts', `<ul>${receipts.join('')}</ul>${backButton}`);
};
