import { files } from '@platform/files';
import { NetworkService } from '@vd/base/network/NetworkService';

interface Invoice {
  /** The file in Base64. */
  body?: string;
  receipt_number?: string;
}

/** Fetches an invoice in the agent's name, so that the caller has to check the address. */
export async function downloadBillingInvoicePDF(address: string, purchaseId = '') {
  const invoice = await NetworkService.get<Invoice>('', {}, {}, new URL(address).href, '');
  if (!invoice.body) throw new Error('No PDF body in response');
  const name = invoice.receipt_number || `invoice-${purchaseId}`;
  const fileName = `${name.replace(/[/\\]/g, '-')}.pdf`;
  const url = await files.writeBase64(fileName, invoice.body);
  return { url, fileName, type: 'application/pdf' };
}
