import { ResolutionLevel } from '@core/services/agent-insights/performanceCodes';

export const getAreaBasedOnResolution = (level?: string) =>
  level === ResolutionLevel.H3Res8 ? '500 m' : '1 km';
