import { smallCoin } from './smallCoin';

/** The small coin of ad credits. */
export const ACoinCrest = smallCoin(
  { disc: '#999999', rings: ['silver', '#999999', 'silver'], letter: '#FFFFFF' },
  'M3.9 7.5l1.6 -4l1.6 4M4.5 6.3h2',
);
