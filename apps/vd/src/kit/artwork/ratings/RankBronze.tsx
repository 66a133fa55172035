import { medal } from './medal';

export const RankBronze = medal(
  { fill: '#DCA16A', ring: '#C38144', light: '#F0B57F', shade: '#CF945D' },
  { fill: '#F7BA82', ring: '#C38144', light: '#FFD5AE', shade: '#E6A66C' },
);
