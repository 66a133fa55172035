export { SimilarUnits } from './SimilarUnits';
