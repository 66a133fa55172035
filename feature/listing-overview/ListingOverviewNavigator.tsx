import { useFeatureTexts } from '@core/i18n';
import { oncePerPress } from '@core/navigation';
import { ScreenErrorBoundary } from '@core/result-ui';
import { HydrateAtoms } from '@core/usecase';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { listingOverviewAgentIdAtom, listingOverviewPackageTypeAtom } from './atoms';
import { type ListingOverviewConfig, ListingOverviewProvider } from './ListingOverviewProvider';
import { ListingOverviewTranslation } from './ListingOverviewTranslation';
import { PerformanceReportSearchScreen } from './PerformanceReportSearchScreen';
import { PerformanceReportScreen } from './report/PerformanceReportScreen';
import type { ReportRoutes } from './routes';

export interface ListingOverviewNavigatorProps extends ListingOverviewConfig {
  agentId: string;
  /** The name of the agent's package, if it is known. */
  packageType: string;
}

const Stack = createNativeStackNavigator<ReportRoutes>();

/** How all listings of the agent perform. The shells mount it as one of their screens. */
export function ListingOverviewNavigator({
  agentId,
  packageType,
  ...config
}: ListingOverviewNavigatorProps) {
  useFeatureTexts(ListingOverviewTranslation);
  return (
    <ScreenErrorBoundary>
      <HydrateAtoms
        atomValues={[
          [listingOverviewAgentIdAtom, agentId],
          [listingOverviewPackageTypeAtom, packageType],
        ]}
      >
        <ListingOverviewProvider value={config}>
          <Stack.Navigator UNSTABLE_router={oncePerPress} screenOptions={{ headerShown: false }}>
            <Stack.Screen name="PerformanceReport" component={PerformanceReportScreen} />
            <Stack.Screen
              name="PerformanceReportSearch"
              component={PerformanceReportSearchScreen}
            />
          </Stack.Navigator>
        </ListingOverviewProvider>
      </HydrateAtoms>
    </ScreenErrorBoundary>
  );
}
