import { decodeText } from '@vd/base/utilities/text/decodeText';
import type { Campaign } from './Campaign';

/** Reads the campaign between the first and the second "?" of an address. */
export const getCampaignFromURL = (address: string): Campaign => {
  const [, query = ''] = address.split('?');
  const pairs = query.split('&').map((pair) => pair.split('='));
  const values = new Map(pairs.map(([key, value = '']) => [key, decodeText(value)]));
  const read = (key: string) => values.get(`utm_${key}`) ?? '';
  return {
    source: read('source'),
    medium: read('medium'),
    name: read('campaign'),
    content: read('content'),
    id: read('id'),
  };
};
