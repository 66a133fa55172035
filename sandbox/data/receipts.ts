import { shared, type World } from '../World';
import { moneyText } from './listings';
import { backButton, messageButton, webPage } from './webPage';

/** What the agents of a market have paid for credits. */
export const receiptsOf = shared((world) => [
  { purchaseId: 9001, receiptNumber: '2026/11/0042', amount: moneyText(world, 120) },
  { purchaseId: 9002, receiptNumber: '', amount: moneyText(world, 60) },
]);

export const receiptsPage = (world: World) => {
  const receipts = receiptsOf(world).map(({ purchaseId, receiptNumber, amount }) => {
    const url = `${world.settings.ORIGINS.billing}/v1/receipts/${purchaseId}`;
    const message = { action: 'downloadInvoicePDF', url, purchaseId };
    return `<li>${receiptNumber || purchaseId} · ${amount} ${messageButton('Download', message)}</li>`;
  });
  return webPage('Receipts', `<ul>${receipts.join('')}</ul>${backButton}`);
};
