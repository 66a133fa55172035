export { EmptyStar } from './EmptyStar';
export { FullStar } from './FullStar';
export { HalfStar } from './HalfStar';
export { RankBronze } from './RankBronze';
export { RankSilver } from './RankSilver';
export { RibbonLeft } from './RibbonLeft';
export { RibbonRight } from './RibbonRight';
