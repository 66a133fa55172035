import { medal } from './medal';

export const RankSilver = medal(
  { fill: '#BCCCD2', ring: '#81A5B0', light: '#D0DEE3', shade: '#A2B9C1' },
  { fill: '#C7D4D8', ring: '#81A5B0', light: '#D9EAEF', shade: '#B5C3C8' },
);
