import { ResolutionLevel } from './performanceCodes';

export const getAreaBasedOnResolution = (level?: string) =>
  level === ResolutionLevel.H3Res8 ? '500 m' : '1 km';
