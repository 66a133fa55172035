import type { PerformanceListing } from '@core/services/agent-insights';
import { Button } from '@tessel/button';
import { DownloadFileDownOutline } from '@tessel/icons';
import { Spinner } from '@tessel/spinner';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { exportListingsActionAtom, listingOverviewAgentIdAtom } from '../atoms';
import { DEFAULT_FILTERS, type ReportFilters } from '../data/reportFilters';
import { FeedbackModal } from '../feedback/FeedbackModal';
import { FilterBar } from '../filters/FilterBar';
import { ListingDetailsModal } from '../ListingDetailsModal';
import { useListingOverviewContext } from '../ListingOverviewProvider';
import type { ReportScreenProps } from '../routes';
import { TesselHeader } from '../TesselHeader';
import { useListingOverviewAnalytics } from '../useListingOverviewAnalytics';
import { useLocalize } from '../useLocalize';
import { ReportList } from './ReportList';
import { useReport } from './useReport';

/** All listings of the agent, each with how it did in the chosen period. */
export function PerformanceReportScreen({
  navigation,
  route,
}: ReportScreenProps<'PerformanceReport'>) {
  const { color } = useTessel();
  const { formatMessage } = useLocalize();
  const { onBack, isPackageKnown = true } = useListingOverviewContext();
  const { trackViewAlo, trackClickListingRow, trackViewListingDetail } =
    useListingOverviewAnalytics();
  const reportVisit = useEffectEvent(() => trackViewAlo());
  useEffect(() => {
    if (isPackageKnown) reportVisit();
  }, [isPackageKnown]);

  const location = route.params?.location;
  const [filters, setFilters] = useState(DEFAULT_FILTERS);
  const report = useReport(filters, location);
  const { isExporting, exportReport } = useExport(filters);

  const [details, setDetails] = useState<{ listing: PerformanceListing; isVisible: boolean }>();
  const openDetails = useCallback(
    (listing: PerformanceListing) => {
      trackClickListingRow(listing);
      trackViewListingDetail(listing);
      setDetails({ listing, isVisible: true });
    },
    [trackClickListingRow, trackViewListingDetail],
  );

  const [isGivingFeedback, setGivingFeedback] = useState(false);
  const [hasGivenFeedback, setGivenFeedback] = useState(false);
  const askForFeedback = useCallback(() => setGivingFeedback(true), []);

  return (
    <View style={{ flex: 1, backgroundColor: color('surface') }}>
      <TesselHeader title={formatMessage({ id: 'screen_title' })} onBack={onBack} />
      <ReportList
        report={report}
        location={location?.displayText}
        filterBar={
          <FilterBar
            filters={filters}
            location={location?.displayText}
            onChange={(change) => setFilters({ ...filters, ...change })}
            onSearchPress={() => navigation.navigate('PerformanceReportSearch')}
            onClearLocation={() => navigation.setParams({ location: undefined })}
          />
        }
        onListingPress={openDetails}
        onFeedbackPress={hasGivenFeedback ? undefined : askForFeedback}
        shelf={<FloatingActionButtons isExporting={isExporting} onExportPress={exportReport} />}
      />
      {details && (
        <ListingDetailsModal
          {...details}
          onClose={() => setDetails({ ...details, isVisible: false })}
        />
      )}
      <FeedbackModal
        isVisible={isGivingFeedback}
        onClose={() => setGivingFeedback(false)}
        onSent={() => {
          setGivingFeedback(false);
          setGivenFeedback(true);
        }}
      />
    </View>
  );
}

/** Hands the report on as a file. It runs until the share sheet has closed. */
function useExport(filters: ReportFilters) {
  const { showExportError } = useListingOverviewContext();
  const { trackClickExportToExcel } = useListingOverviewAnalytics();
  const agentId = useAtomValue(listingOverviewAgentIdAtom);
  const exportListings = useSetAtom(exportListingsActionAtom);
  const [isExporting, setExporting] = useState(false);

  async function exportReport() {
    trackClickExportToExcel();
    setExporting(true);
    const outcome = await exportListings({ agentId, filters });
    setExporting(false);
    if (outcome?.status === 'failure') showExportError?.();
  }

  return { isExporting, exportReport };
}

interface FloatingActionButtonsProps {
  onExportPress: () => void;
  isExporting?: boolean;
}

/** The shelf at the bottom of the report, beneath which the list goes on. */
function FloatingActionButtons({ onExportPress, isExporting = false }: FloatingActionButtonsProps) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  return (
    <Surface
      testID="performance-floating-actions"
      backgroundColor="surface"
      borderColor="border/active/secondary"
      borderTopWidth={1}
      style={[
        styles.shelf,
        {
          paddingHorizontal: spacing('x4'),
          paddingTop: spacing('x2'),
          paddingBottom: bottom + spacing('x2'),
        },
      ]}
    >
      <Button
        small
        testID="performance-export-button"
        disabled={isExporting}
        onPress={onExportPress}
        style={isExporting && styles.exporting}
      >
        {isExporting ? (
          <Spinner size="xsmall" />
        ) : (
          <Button.Icon>
            <DownloadFileDownOutline />
          </Button.Icon>
        )}
        <Button.Text>{formatMessage({ id: 'export_to_excel' })}</Button.Text>
      </Button>
    </Surface>
  );
}

const styles = StyleSheet.create({
  shelf: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  exporting: { opacity: 0.5 },
});
