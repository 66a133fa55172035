export { getFallbackImage } from './getFallbackImage';
export { useProjectDetails } from './useProjectDetails';
export { useUnitDetails } from './useUnitDetails';
