import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { LocationSuggestion } from './data/SearchLocationsUseCase';

/** The screens of the report. The search gives the report the place that the agent chose. */
export type ReportRoutes = {
  PerformanceReport: { location?: LocationSuggestion } | undefined;
  PerformanceReportSearch: undefined;
};

export type ReportScreenProps<Name extends keyof ReportRoutes> = NativeStackScreenProps<
  ReportRoutes,
  Name
>;
