export { QualityScore, type QualityScoreProps } from './QualityScore';
