import { smallCoin } from './smallCoin';

/** The small coin of Crest credits. */
export const CreditCoinCrest = smallCoin(
  { disc: '#FCB40A', rings: ['#FFCE5B', '#FCB40A', '#FFCE5B'], letter: '#FFF8E7' },
  'M7 4.2a2 2 0 1 0 0 2.6',
);
